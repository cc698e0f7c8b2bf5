import { Path, Svg } from 'react-native-svg';
import type { AppIconName } from './icon-names';
import { lineGlyph } from './line-glyphs';

interface LineIconProps {
  name: AppIconName;
  color: string;
  size?: number;
  filled?: boolean;
}

/** Drawn by itself: the library's own components build each icon anew in four layers. */
export function LineIcon({ name, color, size = 20, filled }: LineIconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d={lineGlyph(name)}
        fill={filled ? color : 'none'}
        fillOpacity={0.22}
        stroke={color}
        strokeWidth={filled ? 2.4 : 1.85}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
