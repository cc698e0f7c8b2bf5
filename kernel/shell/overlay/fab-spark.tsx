/*
 * Draws the assistant's spark, a large gradient star with a small amber one at its upper right,
 * scaled from a 24 by 24 box.
 */
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

/**
 * Centred on 12, 11 with points 10 away, which is the same square that the gradient spans.
 */
const BIG_STAR = 'M12 1 L14.4 8.6 L22 11 L14.4 13.4 L12 21 L9.6 13.4 L2 11 L9.6 8.6 Z';
const SMALL_STAR = 'M19 2 L19.8 4.7 L22.5 5.5 L19.8 6.3 L19 9 L18.2 6.3 L15.5 5.5 L18.2 4.7 Z';

export function FabSpark({ size = 22 }: { size?: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Defs>
        <LinearGradient id="aiSpark" x1="2" y1="1" x2="22" y2="21" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor="#FFFFFF" />
          <Stop offset="0.5" stopColor="#E0E7FF" />
          <Stop offset="1" stopColor="#38BDF8" />
        </LinearGradient>
      </Defs>
      <Path d={BIG_STAR} fill="url(#aiSpark)" />
      <Path d={SMALL_STAR} fill="#FBBF24" />
    </Svg>
  );
}
