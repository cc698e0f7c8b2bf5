import { useEffect, useEffectEvent } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';

export const APP_EASE_OUT: EasingFunction = Easing.out(Easing.cubic);
export const APP_EASE_IN: EasingFunction = Easing.in(Easing.cubic);

interface Animation {
  value: Animated.Value;
  to: number;
  durationMs: number;
  easing: EasingFunction;
  /** Called only if the value has reached its target, and not when another animation has taken over. */
  onDone?: () => void;
}

/** Takes the value from wherever it stands to each new target. */
export function useAnimateTo({ value, to, durationMs, easing, onDone }: Animation): void {
  const done = useEffectEvent(() => onDone?.());
  useEffect(() => {
    Animated.timing(value, {
      toValue: to,
      duration: durationMs,
      easing,
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => {
      if (finished) done();
    });
  }, [value, to, durationMs, easing]);
}
