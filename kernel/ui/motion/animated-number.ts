import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** One animated number for the component's life; whatever drives it stops when the component goes. */
export function useAnimatedNumber(initial: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(initial));
  useEffect(() => () => value.stopAnimation(), [value]);
  return value;
}
