/*
 * Draws a dashed ring that turns slowly around a core that swells and shrinks. Both motions run on
 * animated values, so no frame needs a new render. The mark is hidden from screen readers, as it
 * tells nothing that the status text doesn't.
 */
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useBreathMotion } from '@/kernel/ui/motion/ambient-motion';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

const TURN_MS = 12_000;
const PULSE_MS = 3600;

/** The sign of something being made. */
export function OrbitMark() {
  const { accent, accentSoft } = useColors();
  const rotate = useTurn();
  // At its largest the core is 38 × 1.08, about 41 wide, which stays well inside the ring of 62.
  const scale = useBreathMotion(true, PULSE_MS).interpolate({
    inputRange: [0, 1],
    outputRange: [1, 1.08],
  });
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.mark}>
      <Animated.View
        style={[styles.ring, { borderColor: colorAlpha(accent, 0.45), transform: [{ rotate }] }]}
      />
      <Animated.View style={[styles.core, { backgroundColor: accentSoft, transform: [{ scale }] }]}>
        <AppIcon name="spark" size={18} color="#fff" />
      </Animated.View>
    </View>
  );
}

function useTurn() {
  const value = useAnimatedNumber(0);
  const still = useReducedMotion();
  useEffect(() => {
    // With reduced motion no loop starts. If the setting changes midway, the cleanup has already
    // stopped the running one.
    if (still) return;
    // The turning has no end, so it must not count as an interaction, or work that waits for
    // interactions to finish would be held up.
    const turn = Animated.timing(value, {
      toValue: 1,
      duration: TURN_MS,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    });
    const loop = Animated.loop(turn);
    loop.start();
    return () => loop.stop();
  }, [still, value]);
  // 0 and 360 degrees look the same, so the jump back after each round can't be seen, and linear
  // easing keeps the speed even across it. After 3 seconds the value is 0.25 and the ring stands
  // at 90 degrees.
  return value.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
}

const styles = StyleSheet.create({
  mark: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: 62,
    height: 62,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: radius.pill,
  },
  core: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
