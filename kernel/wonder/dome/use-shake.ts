import { useRef } from 'react';
import { Animated } from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';

interface ShakeOptions {
  onShake: () => void;
  /** One shake counts once, however long it lasts. */
  cooldownMs?: number;
}

/** Calls `onShake` for the press of a button: the app doesn't use the phone's motion sensor. */
export function useShakeDetector({ onShake, cooldownMs = 1000 }: ShakeOptions) {
  const lastAt = useRef(0);
  return {
    triggerShake() {
      const now = Date.now();
      if (now - lastAt.current < cooldownMs) return;
      lastAt.current = now;
      hapticLight();
      onShake();
    },
  };
}

/** To the side, and for how long. */
const SWINGS = [
  [-6, 40],
  [6, 45],
  [-4, 40],
  [4, 40],
  [-1.5, 30],
  [1.5, 30],
  [0, 30],
] as const;

/** A short sideways wobble, for what was shaken. */
export function useWobble() {
  const value = useAnimatedNumber(0);
  const still = useReducedMotion();
  return {
    style: { transform: [{ translateX: value }] },
    wobble() {
      if (still) return;
      value.setValue(0);
      const swing = ([toValue, duration]: (typeof SWINGS)[number]) =>
        Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER });
      Animated.sequence(SWINGS.map(swing)).start();
    },
  };
}
