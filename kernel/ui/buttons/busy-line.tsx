import { Animated, StyleSheet } from 'react-native';
import { useStatePulse } from '@/kernel/ui/motion/ambient-motion';
import { radius } from '@/kernel/ui/theme/tokens';

/** Tells a button at work from one that is switched off: both are faded, only this one breathes. */
export function BusyLine({ color }: { color: string }) {
  const opacity = useStatePulse();
  return <Animated.View style={[styles.line, { backgroundColor: color, opacity }]} />;
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    bottom: 3,
    alignSelf: 'center',
    width: '40%',
    height: 2,
    borderRadius: radius.pill,
    pointerEvents: 'none',
  },
});
