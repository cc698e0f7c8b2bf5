type Numbers = Record<
  'cx' | 'cy' | 'r' | 'x1' | 'y1' | 'x2' | 'y2' | 'x' | 'y' | 'width' | 'height' | 'rx',
  number
>;

/** How a path draws the other shapes that glyphs are made of. */
const OUTLINES: Record<string, (at: Numbers) => string> = {
  circle: ({ cx, cy, r }) => `M${cx - r} ${cy}${arc(r, 2 * r, 0)}${arc(r, -2 * r, 0)}`,
  line: ({ x1, y1, x2, y2 }) => `M${x1} ${y1}L${x2} ${y2}`,
  rect: ({ x, y, width, height, rx }) => {
    const [across, down] = [width - 2 * rx, height - 2 * rx];
    const [top, bottom] = [`h${across}${arc(rx, rx, rx)}`, `h${-across}${arc(rx, -rx, -rx)}`];
    return `M${x + rx} ${y}${top}v${down}${arc(rx, -rx, rx)}${bottom}v${-down}${arc(rx, rx, -rx)}`;
  },
};

const arc = (radius: number, x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x} ${y}`;

/** The shapes of a glyph on a field of 24 by 24: their names and their attributes. */
export interface Glyph {
  node: readonly (readonly [shape: string, attributes: object, ...rest: unknown[]])[];
}

/** One path for all shapes: a phone makes a view of each, and icons are what rows have most of. */
export function glyphOutline({ node }: Glyph): string {
  const paths = node.map(([shape, attributes]) => {
    const words = Object.entries(attributes);
    if (shape === 'path') return words.find(([key]) => key === 'd')?.[1];
    const numbers = Object.fromEntries(words.map(([key, word]) => [key, Number(word)]));
    return OUTLINES[shape]?.(numbers as Numbers);
  });
  // A path may begin with a step from where the last one ended.
  return paths.join('M0 0');
}
