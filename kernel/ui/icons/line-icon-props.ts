import type { AppIconName } from './icon-names';
import { type Glyph, lineGlyph } from './line-glyphs';

export interface LineIconProps {
  name: AppIconName;
  color: string;
  size?: number;
  filled?: boolean;
}

interface Paint {
  fill: string;
  fillOpacity?: number;
  stroke: string;
  strokeWidth: number;
  strokeLinecap: 'round';
  strokeLinejoin: 'round';
}

/**
 * The shapes are drawn as they are, without the library's own components: those build each icon anew in four layers,
 * and icons are what rows have most of.
 */
export function lineDrawing({ name, color, filled }: LineIconProps): {
  glyph: Glyph;
  paint: Paint;
} {
  return {
    glyph: lineGlyph(name),
    paint: {
      ...(filled ? { fill: color, fillOpacity: 0.22 } : { fill: 'none' }),
      stroke: color,
      strokeWidth: filled ? 2.4 : 1.85,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    },
  };
}
