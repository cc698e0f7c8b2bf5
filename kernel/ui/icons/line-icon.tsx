import type { AppIconName } from './icon-names';
import { lineGlyph } from './line-glyphs';

interface LineIconProps {
  name: AppIconName;
  color: string;
  size?: number;
  filled?: boolean;
}

export function LineIcon({ name, color, size = 20, filled = false }: LineIconProps) {
  const Glyph = lineGlyph(name);
  const inside = filled ? { fill: color, fillOpacity: 0.22 } : { fill: 'none' };
  return (
    <Glyph aria-hidden {...inside} color={color} size={size} strokeWidth={filled ? 2.4 : 1.85} />
  );
}
