import { StyleSheet, View } from 'react-native';
import { Defs, Ellipse, RadialGradient, Stop, Svg } from 'react-native-svg';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { DIAL } from './arc-geometry';

const REACH = { across: 176, up: 136 };
/** The light comes from just below the dial, where the orb is. */
const SOURCE_BELOW = 6;

/** The light that the orb throws up behind the shortcuts. It spares the orb itself. */
export function ArcGlow() {
  const { accent } = useColors();
  return (
    <View aria-hidden style={styles.glow}>
      <Svg width={2 * REACH.across} height={2 * REACH.up}>
        <Defs>
          <RadialGradient id="arcRadialGlow">
            <Stop offset="0%" stopColor={accent} stopOpacity={0.1} />
            <Stop offset="24%" stopColor={accent} stopOpacity={0.26} />
            <Stop offset="42%" stopColor={accent} stopOpacity={0.2} />
            <Stop offset="70%" stopColor={accent} stopOpacity={0.06} />
            <Stop offset="100%" stopColor={accent} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Ellipse
          cx={REACH.across}
          cy={REACH.up}
          rx={REACH.across}
          ry={REACH.up}
          fill="url(#arcRadialGlow)"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  glow: {
    position: 'absolute',
    left: DIAL.width / 2 - REACH.across,
    bottom: -SOURCE_BELOW - REACH.up,
    pointerEvents: 'none',
  },
});
