import { Animated } from 'react-native';
import { useAnimatedNumber } from './animated-number';
import { NATIVE_DRIVER } from './native-driver';
import { useReducedMotion } from './reduced-motion';

/** The give of a pressed tile. Spread the handlers onto the pressable, the style onto what shrinks. */
export function usePressMotion(pressedScale = 0.96) {
  const value = useAnimatedNumber(1);
  const still = useReducedMotion();

  // A new spring takes over from wherever the running one has brought the scale.
  const springTo = (toValue: number) => {
    if (still) return value.setValue(toValue);
    Animated.spring(value, {
      toValue,
      bounciness: 0,
      speed: 26,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  };

  return {
    style: { transform: [{ scale: value }] },
    onPressIn: () => springTo(pressedScale),
    onPressOut: () => springTo(1),
  };
}
