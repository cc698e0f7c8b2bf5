import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedNumber } from './animated-number';
import { fall, grow } from './entry-motion';
import { NATIVE_DRIVER } from './native-driver';
import { useReducedMotion } from './reduced-motion';

interface PresenceOptions {
  travel?: number;
  from?: number;
  exitMs?: number;
}

/** A layer that comes and goes. Its owner keeps it in the tree while `mounted`, so that it can leave. */
export function usePresenceMotion(
  visible: boolean,
  { travel = 18, from = 0.85, exitMs = 180 }: PresenceOptions = {},
) {
  const value = useAnimatedNumber(visible ? 1 : 0);
  const still = useReducedMotion();
  const [mounted, setMounted] = useState(visible);
  if (visible && !mounted) setMounted(true);

  useEffect(() => {
    if (!mounted) return;
    const run = visible ? enter(value, still) : leave(value, exitMs);
    // An exit cut short ends unfinished: the layer is wanted again and stays.
    run.start(({ finished }) => {
      if (finished && !visible) setMounted(false);
    });
    return () => run.stop();
  }, [visible, mounted, exitMs, still, value]);

  const style = {
    opacity: value,
    transform: [
      { translateY: fall(value, still ? 0 : travel) },
      { scale: grow(value, still ? 1 : from) },
    ],
  };
  return { mounted, value, style };
}

function enter(value: Animated.Value, still: boolean) {
  if (still) return leave(value, 120, 1);
  return Animated.spring(value, {
    toValue: 1,
    friction: 7,
    tension: 90,
    useNativeDriver: NATIVE_DRIVER,
  });
}

function leave(value: Animated.Value, duration: number, toValue = 0) {
  return Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: NATIVE_DRIVER,
  });
}
