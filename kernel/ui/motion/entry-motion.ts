import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from './native-driver';
import { useReducedMotion } from './reduced-motion';

/** What a motion is replayed by. No objects: one made anew at each draw would replay it for ever. */
export type MotionTrigger = string | number | boolean | null | undefined;

/** Content that rises into view, again whenever the trigger changes. */
export function useRevealMotion(trigger: MotionTrigger, delay = 0, travel = 16) {
  const { value } = usePlay(trigger, 0);
  const still = useReducedMotion();
  const played = useRef<Animated.Value>(null);
  useEffect(() => {
    // A screen that comes back runs this effect again: its content shows at once then, without the motion.
    if (played.current === value) return value.setValue(1);
    played.current = value;
    return runIn(value, 360, delay);
  }, [value, delay]);
  return { opacity: value, transform: [{ translateY: fall(value, still ? 0 : travel) }] };
}

/** Content that takes the place of other content. What shows first is simply there. */
export function useSwapMotion(trigger: MotionTrigger) {
  const play = usePlay(trigger, 1);
  const still = useReducedMotion();
  useEffect(() => {
    if (!play.first) return runIn(play.value, 280);
  }, [play]);
  return {
    opacity: play.value,
    transform: [
      { translateY: fall(play.value, still ? 0 : 10) },
      { scale: grow(play.value, still ? 1 : 0.985) },
    ],
  };
}

/**
 * Each change of the trigger brings a new number, which stands at 0 in the very draw that brings the new
 * content. Setting one number back to 0 afterwards would show that content in full for a frame.
 */
function usePlay(trigger: MotionTrigger, initial: number) {
  const [play, setPlay] = useState(() => ({
    trigger,
    first: true,
    value: new Animated.Value(initial),
  }));
  if (!Object.is(play.trigger, trigger)) {
    setPlay({ trigger, first: false, value: new Animated.Value(0) });
  }
  return play;
}

function runIn(value: Animated.Value, duration: number, delay = 0): () => void {
  const run = Animated.timing(value, {
    toValue: 1,
    duration,
    delay,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: NATIVE_DRIVER,
  });
  run.start();
  return () => run.stop();
}

/** The way down to its place, from `travel` points below it. */
export function fall(value: Animated.Value, travel: number) {
  return value.interpolate({ inputRange: [0, 1], outputRange: [travel, 0] });
}

export function grow(value: Animated.Value, from: number) {
  return value.interpolate({ inputRange: [0, 1], outputRange: [from, 1] });
}
