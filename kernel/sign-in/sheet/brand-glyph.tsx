/*
 * Draws the mark of a sign-in channel as a single SVG path, in the colour and size that the caller
 * gives, and hides it from screen readers.
 */
import { Path, Svg } from 'react-native-svg';
import type { AuthChannelId } from '@/kernel/sign-in/provider/auth-channels';

interface BrandGlyphProps {
  name: AuthChannelId;
  color: string;
  size: number;
}

/**
 * The Record type makes a channel without a path a type error. The paths are drawn on the 24 by 24
 * grid of the viewBox: the microsoft squares run from 3 to 11.5 and from 12.5 to 21, with a gap of
 * 1.
 */
const GLYPHS: Record<AuthChannelId, string> = {
  google:
    'M21.35 11.1H12v3.2h5.35c-.5 2.5-2.6 3.95-5.35 3.95a6.25 6.25 0 1 1 4.05-11l2.3-2.3A9.5 9.5 0 1 0 12 21.5c5.5 0 9.5-3.85 9.5-9.45 0-.33-.05-.64-.15-.95z',
  microsoft: 'M3 3h8.5v8.5H3zM12.5 3H21v8.5h-8.5zM3 12.5h8.5V21H3zM12.5 12.5H21V21h-8.5z',
  apple:
    'M16.2 12.6c0-2.2 1.8-3.3 1.9-3.4-1-1.5-2.6-1.7-3.2-1.7-1.4-.1-2.7.8-3.4.8s-1.8-.8-2.9-.8c-1.5 0-2.9.9-3.7 2.2-1.6 2.7-.4 6.8 1.1 9 .8 1.1 1.7 2.3 2.8 2.3s1.6-.7 2.9-.7 1.8.7 3 .7 2-1.1 2.7-2.2c.9-1.3 1.2-2.5 1.2-2.6s-2.4-.9-2.4-3.6zM14 6.1c.6-.7 1-1.8.9-2.8-.9 0-2 .6-2.6 1.3-.6.7-1.1 1.7-1 2.7 1 .1 2-.5 2.7-1.2z',
};

/** In one colour, like the other icons. */
export function BrandGlyph({ name, color, size }: BrandGlyphProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path d={GLYPHS[name]} fill={color} />
    </Svg>
  );
}
