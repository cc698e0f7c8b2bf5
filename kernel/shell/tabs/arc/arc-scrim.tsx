import { useWindowDimensions } from 'react-native';
import { Defs, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useTabBarStyle } from '@/kernel/hooks';
import type { TabBarStyle } from '@/kernel/signals/pref-types';

/** The middle of the orb, counted from the menu's lower edge, and how far the light around it reaches. */
const ORB_SPOTS: Record<TabBarStyle, { above: number; reach: number }> = {
  line: { above: -22, reach: 42 },
  glass: { above: -11, reach: 58 },
  dock: { above: -11, reach: 58 },
  arc: { above: -11, reach: 58 },
  island: { above: -2, reach: 58 },
  float: { above: 3, reach: 58 },
};

/** Darkens the app, but not the orb that closes the menu again. */
export function ArcScrim({ bottomOffset }: { bottomOffset: number }) {
  const { width, height } = useWindowDimensions();
  const { above, reach } = ORB_SPOTS[useTabBarStyle()];
  return (
    <Svg aria-hidden width="100%" height="100%">
      <Defs>
        <RadialGradient
          id="arcScrim"
          gradientUnits="userSpaceOnUse"
          cx={width / 2}
          cy={height - bottomOffset - above}
          r={reach}
        >
          <Stop offset="50%" stopColor="#000000" stopOpacity={0} />
          <Stop offset="70%" stopColor="#000000" stopOpacity={0.54} />
          <Stop offset="100%" stopColor="#000000" stopOpacity={0.72} />
        </RadialGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#arcScrim)" />
    </Svg>
  );
}
