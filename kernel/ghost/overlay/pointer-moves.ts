import { Animated } from 'react-native';
import type { GhostOverlayPort } from '@/kernel/ghost/run/run-types';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';

const SHORTEST_FLIGHT_MS = 80;
const SHORTEST_HOLD_MS = 300;
const BETWEEN_PRESSES_MS = 80;

/** The pointer's way over the page: what is animated, and what the run asks for. */
export function createPointerMoves() {
  const values = {
    opacity: new Animated.Value(0),
    /** In fractions of the layer, so that a new size of it moves nothing. */
    x: new Animated.Value(0.5),
    y: new Animated.Value(0.5),
    scale: new Animated.Value(1),
    ringScale: new Animated.Value(0.8),
    ringOpacity: new Animated.Value(0),
  };
  const { opacity, x, y, scale, ringScale, ringOpacity } = values;

  async function press() {
    ringScale.setValue(0.8);
    ringOpacity.setValue(0.6);
    await play(
      Animated.parallel([
        Animated.sequence([to(scale, 0.82, 100), springBack(4)]),
        to(ringScale, 2.2, 320),
        to(ringOpacity, 0, 320),
      ]),
    );
  }

  function springBack(friction: number) {
    return Animated.spring(scale, { toValue: 1, friction, useNativeDriver: NATIVE_DRIVER });
  }

  const port: Required<GhostOverlayPort> = {
    flyTo(rect, ms = 280) {
      const flight = Math.max(SHORTEST_FLIGHT_MS, ms);
      return play(
        Animated.parallel([
          to(opacity, 1, 150),
          to(x, rect.x + rect.w / 2, flight),
          to(y, rect.y + rect.h / 2, flight),
        ]),
      );
    },
    press,
    async doublePress() {
      await press();
      await new Promise((resolve) => setTimeout(resolve, BETWEEN_PRESSES_MS));
      await press();
    },
    async longPress(ms = 600) {
      const hold = Math.max(SHORTEST_HOLD_MS, ms);
      ringScale.setValue(0.9);
      ringOpacity.setValue(0.7);
      await play(
        Animated.parallel([
          to(scale, 0.72, 180),
          to(ringScale, 2.8, hold),
          to(ringOpacity, 0.2, hold),
        ]),
      );
      await play(springBack(5));
    },
    fadeIn: () => to(opacity, 1, 180).start(),
    fadeOut: () => to(opacity, 0, 200).start(),
  };
  return { values, port };
}

function to(value: Animated.Value, toValue: number, duration: number) {
  return Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER });
}

function play(animation: Animated.CompositeAnimation): Promise<void> {
  return new Promise((resolve) => animation.start(() => resolve()));
}
