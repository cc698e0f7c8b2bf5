/** One shape of a glyph, in fractions of the icon's size. */
export interface GlyphPart {
  /**
   * Left edge of the box before it is turned; `rotate` then turns the part about its own centre,
   * so the drawn shape can reach outside this box.
   */
  x: number;
  y: number;
  w: number;
  h: number;
  /** 1 makes the shorter side a half circle. */
  round?: number;
  /** An outline this thick, of the shorter side, in place of a filled shape. */
  stroke?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  /**
   * Opacity of this part alone. Left out, the part takes the icon's tint unchanged.
   */
  alpha?: number;
  /**
   * Fills the box with a triangle pointing this way. `round` and `stroke` have no effect on it,
   * while `rotate` and `alpha` still apply.
   */
  triangle?: 'right' | 'up';
}

/**
 * Parts are drawn in order, later ones over earlier ones. The arrays are shared by all icons of a
 * name, hence readonly.
 */
export type KitGlyph = readonly GlyphPart[];

/**
 * Keys must be lower case, since `glyphFor` lowers the name before it looks here. Within one glyph
 * no two parts may agree in `x`, `y` and `rotate` together, because `KitIcon` builds its React
 * keys from these three. `satisfies` checks the shapes yet keeps the literal keys for `keyof
 * typeof GLYPHS`. Turned bars are placed by their centres: in `chevronleft` these are (0.5, 0.325)
 * and (0.5, 0.675), and turning each by 45 degrees brings both left ends to about (0.32, 0.5),
 * where they form the tip.
 */
const GLYPHS = {
  chat: [
    { x: 0.06, y: 0.12, w: 0.88, h: 0.62, round: 0.34, stroke: 0.12 },
    { x: 0.2, y: 0.64, w: 0.22, h: 0.22, round: 0.24, rotate: 45 },
  ],
  robot: [
    { x: 0.44, y: 0.04, w: 0.12, h: 0.12, round: 1 },
    { x: 0.47, y: 0.14, w: 0.06, h: 0.1 },
    { x: 0.06, y: 0.38, w: 0.08, h: 0.28, round: 0.5 },
    { x: 0.86, y: 0.38, w: 0.08, h: 0.28, round: 0.5 },
    { x: 0.14, y: 0.22, w: 0.72, h: 0.62, round: 0.5, stroke: 0.12 },
    { x: 0.28, y: 0.42, w: 0.14, h: 0.16, round: 1 },
    { x: 0.58, y: 0.42, w: 0.14, h: 0.16, round: 1 },
    { x: 0.4, y: 0.64, w: 0.2, h: 0.06, round: 0.5 },
  ],
  spark: [
    { x: 0.44, y: 0.02, w: 0.12, h: 0.96, round: 0.5 },
    { x: 0.02, y: 0.44, w: 0.96, h: 0.12, round: 0.5 },
    { x: 0.16, y: 0.16, w: 0.68, h: 0.08, round: 0.5, rotate: 45, alpha: 0.55 },
    { x: 0.16, y: 0.76, w: 0.68, h: 0.08, round: 0.5, rotate: -45, alpha: 0.55 },
  ],
  clock: [
    { x: 0.1, y: 0.1, w: 0.8, h: 0.8, round: 1, stroke: 0.12 },
    { x: 0.47, y: 0.24, w: 0.06, h: 0.3, round: 0.5 },
    { x: 0.5, y: 0.48, w: 0.24, h: 0.06, round: 0.5 },
  ],
  shuffle: [
    { x: 0.06, y: 0.46, w: 0.88, h: 0.09, round: 0.5, rotate: 22 },
    { x: 0.06, y: 0.46, w: 0.88, h: 0.09, round: 0.5, rotate: -22 },
  ],
  wrench: [
    { x: 0.44, y: 0.12, w: 0.12, h: 0.8, round: 0.5, rotate: 42 },
    { x: 0.08, y: 0.08, w: 0.4, h: 0.4, round: 1, stroke: 0.22 },
  ],
  bell: [
    { x: 0.2, y: 0.1, w: 0.6, h: 0.56, round: 0.45, stroke: 0.13 },
    { x: 0.1, y: 0.66, w: 0.8, h: 0.09, round: 0.5 },
    { x: 0.42, y: 0.82, w: 0.16, h: 0.16, round: 1 },
  ],
  people: [
    { x: 0.06, y: 0.14, w: 0.32, h: 0.32, round: 1 },
    { x: 0.58, y: 0.14, w: 0.32, h: 0.32, round: 1, alpha: 0.72 },
    { x: 0.02, y: 0.56, w: 0.42, h: 0.34, round: 0.5 },
    { x: 0.54, y: 0.56, w: 0.42, h: 0.34, round: 0.5, alpha: 0.72 },
  ],
  mic: [
    { x: 0.34, y: 0.04, w: 0.32, h: 0.52, round: 0.5 },
    { x: 0.18, y: 0.4, w: 0.64, h: 0.4, round: 0.5, stroke: 0.11 },
    { x: 0.45, y: 0.8, w: 0.1, h: 0.18, round: 0.3 },
  ],
  photo: [
    { x: 0.06, y: 0.16, w: 0.88, h: 0.68, round: 0.2, stroke: 0.1 },
    { x: 0.22, y: 0.3, w: 0.16, h: 0.16, round: 1 },
    { x: 0.16, y: 0.58, w: 0.52, h: 0.1, round: 0.5, rotate: -26 },
  ],
  clip: [{ x: 0.34, y: 0.02, w: 0.32, h: 0.96, round: 0.5, stroke: 0.14, rotate: 26 }],
  camera: [
    { x: 0.34, y: 0.08, w: 0.32, h: 0.14, round: 0.4 },
    { x: 0.04, y: 0.22, w: 0.92, h: 0.64, round: 0.22, stroke: 0.1 },
    { x: 0.34, y: 0.38, w: 0.32, h: 0.32, round: 1, stroke: 0.2 },
  ],
  plane: [
    { x: 0.04, y: 0.46, w: 0.6, h: 0.09, round: 0.5 },
    { x: 0.52, y: 0.3, w: 0.42, h: 0.42, round: 0.18, rotate: 45 },
  ],
  refresh: [
    { x: 0.1, y: 0.1, w: 0.8, h: 0.8, round: 1, stroke: 0.12, alpha: 0.85 },
    { x: 0.62, y: 0.02, w: 0.26, h: 0.26, round: 0.1, rotate: 45 },
  ],
  check: [
    { x: 0.14, y: 0.56, w: 0.36, h: 0.11, round: 0.5, rotate: 45 },
    { x: 0.36, y: 0.48, w: 0.54, h: 0.11, round: 0.5, rotate: -45 },
  ],
  close: [
    { x: 0.04, y: 0.45, w: 0.92, h: 0.1, round: 0.5, rotate: 45 },
    { x: 0.04, y: 0.45, w: 0.92, h: 0.1, round: 0.5, rotate: -45 },
  ],
  bulb: [
    { x: 0.18, y: 0.04, w: 0.64, h: 0.64, round: 1, stroke: 0.14 },
    { x: 0.34, y: 0.7, w: 0.32, h: 0.09, round: 0.4 },
    { x: 0.39, y: 0.84, w: 0.22, h: 0.09, round: 0.4, alpha: 0.7 },
  ],
  doc: [
    { x: 0.16, y: 0.04, w: 0.68, h: 0.92, round: 0.16, stroke: 0.1 },
    { x: 0.3, y: 0.28, w: 0.4, h: 0.08, round: 0.5 },
    { x: 0.3, y: 0.46, w: 0.4, h: 0.08, round: 0.5 },
    { x: 0.3, y: 0.64, w: 0.26, h: 0.08, round: 0.5, alpha: 0.7 },
  ],
  note: [
    { x: 0.16, y: 0.04, w: 0.68, h: 0.92, round: 0.16, stroke: 0.1 },
    { x: 0.3, y: 0.3, w: 0.4, h: 0.08, round: 0.5 },
    { x: 0.3, y: 0.52, w: 0.28, h: 0.08, round: 0.5 },
    { x: 0.62, y: 0.62, w: 0.24, h: 0.24, round: 0.14, rotate: 45 },
  ],
  play: [{ x: 0.24, y: 0.1, w: 0.62, h: 0.8, triangle: 'right' }],
  pause: [
    { x: 0.24, y: 0.12, w: 0.19, h: 0.76, round: 0.28 },
    { x: 0.57, y: 0.12, w: 0.19, h: 0.76, round: 0.28 },
  ],
  up: [{ x: 0.1, y: 0.22, w: 0.8, h: 0.56, triangle: 'up' }],
  chevronleft: [
    { x: 0.25, y: 0.275, w: 0.5, h: 0.1, round: 0.5, rotate: -45 },
    { x: 0.25, y: 0.625, w: 0.5, h: 0.1, round: 0.5, rotate: 45 },
  ],
} satisfies Record<string, KitGlyph>;

/**
 * Keys are lower case here too. An alias is followed one step only, so its value has to be a key
 * of `GLYPHS`, which the type enforces; an alias of an alias does not compile.
 */
const ALIASES: Record<string, keyof typeof GLYPHS> = {
  send: 'plane',
  history: 'clock',
  time: 'clock',
  message: 'chat',
  assistant: 'robot',
  agent: 'robot',
  image: 'photo',
  gallery: 'photo',
  video: 'clip',
  attach: 'clip',
  retry: 'refresh',
  warning: 'bulb',
  info: 'spark',
  success: 'check',
  error: 'close',
  cancel: 'close',
  back: 'chevronleft',
};

/**
 * Drawn for a name that is in neither table: a rounded outline with a dot in its middle, so that
 * an icon's place is not left blank.
 */
const FALLBACK: KitGlyph = [
  { x: 0.1, y: 0.1, w: 0.8, h: 0.8, round: 0.32, stroke: 0.11, alpha: 0.85 },
  { x: 0.41, y: 0.41, w: 0.18, h: 0.18, round: 1 },
];

/**
 * Trims and lowers the name, swaps an alias for its target, then looks up the shapes. ' SEND '
 * becomes 'send', then 'plane'; 'chevronLeft' becomes 'chevronleft', which is no alias and is
 * looked up as it is. It does not throw on an unknown or blank name but returns the fallback.
 */
export function glyphFor(name: string): KitGlyph {
  const key = name.trim().toLowerCase();
  // The own-key test matters: plain indexing with 'constructor' would find the function that every
  // object inherits and take it for an alias.
  const known = Object.hasOwn(ALIASES, key) ? ALIASES[key] : key;
  return known !== undefined && isGlyph(known) ? GLYPHS[known] : FALLBACK;
}

/**
 * As a type guard it lets `glyphFor` index `GLYPHS` with a plain string, and it keeps inherited
 * keys out as the alias test does.
 */
function isGlyph(name: string): name is keyof typeof GLYPHS {
  return Object.hasOwn(GLYPHS, name);
}
