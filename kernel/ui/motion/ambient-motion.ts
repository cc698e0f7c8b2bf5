import { useEffect } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { useAnimatedNumber } from './animated-number';
import { NATIVE_DRIVER } from './native-driver';
import { useReducedMotion } from './reduced-motion';

const PULSE_HALF_MS = 700;

/** A slow swell between 0 and 1; at rest it is 0. */
export function useBreathMotion(active = true, period = 2800): Animated.Value {
  const value = useAnimatedNumber(0);
  const moving = !useReducedMotion() && active;
  const half = halfOf(period, 400);
  useEffect(() => {
    if (moving) return swing(value, half, Easing.inOut(Easing.quad));
    value.setValue(0);
  }, [moving, half, value]);
  return value;
}

/** A slow wander between 0 and 1; switched off, it rests where it is. */
export function useDriftMotion(period: number, active = true, delay = 0): Animated.Value {
  const value = useAnimatedNumber(0);
  const moving = !useReducedMotion() && active;
  const half = halfOf(period, 2000);
  useEffect(() => {
    if (moving) return swing(value, half, Easing.inOut(Easing.sin), delay);
  }, [moving, half, delay, value]);
  return value;
}

/** The opacity of placeholders; full and steady when nothing is awaited. */
export function useStatePulse(active = true) {
  const value = useAnimatedNumber(0);
  const moving = !useReducedMotion() && active;
  useEffect(() => {
    value.setValue(moving ? 0 : 1);
    if (moving) return swing(value, PULSE_HALF_MS, Easing.inOut(Easing.quad));
  }, [moving, value]);
  return value.interpolate({ inputRange: [0, 1], outputRange: [0.45, 1] });
}

function halfOf(period: number, leastMs: number): number {
  return Math.max(leastMs, Math.round(period / 2));
}

function swing(value: Animated.Value, duration: number, easing: EasingFunction, delay = 0) {
  const run = (toValue: number, wait: number) =>
    Animated.timing(value, {
      toValue,
      duration,
      delay: wait,
      easing,
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    });
  // The value is not reset between two rounds, since it would jump: each round goes on from where it is.
  const loop = Animated.loop(Animated.sequence([run(1, delay), run(0, 0)]), {
    iterations: -1,
    resetBeforeIteration: false,
  });
  loop.start();
  return () => loop.stop();
}
