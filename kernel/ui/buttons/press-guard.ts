import { useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

const REPEAT_GAP_MS = 280;
/** Half of a target: whoever means the neighbour taps further away. */
const SAME_PLACE = 22;

interface Place {
  x: number;
  y: number;
}

interface Press {
  place: Place | null;
  /** The pressed button is gone: a second tap would hit what was behind it. */
  isGone: boolean;
}

/** The last press, for as long as its second tap may come. */
let lastPress: Press | null = null;

/**
 * One guard a button: tells whether this press counts, or is the second tap of an impatient finger, be it one that was
 * meant for another button, which the first tap has taken away.
 */
export function usePressGuard(): (event?: GestureResponderEvent) => boolean {
  const own = useRef<Press | null>(null);
  useLayoutEffect(
    () => () => {
      if (own.current) own.current.isGone = true;
    },
    [],
  );
  return (event) => {
    const place = placeOf(event);
    if (own.current || (lastPress?.isGone && isNear(place, lastPress.place))) return false;
    const press = { place, isGone: false };
    own.current = press;
    if (place) lastPress = press;
    // A timer, not the time between two taps: a phone that is busy with the first tap reports the second one late, but
    // still before the timer runs out.
    setTimeout(() => {
      own.current = null;
      if (lastPress === press) lastPress = null;
    }, REPEAT_GAP_MS);
    return true;
  };
}

/** For a surface that begins to leave: its buttons are still drawn, but take no tap any more. */
export function dropSecondTap(): void {
  if (lastPress) lastPress.isGone = true;
}

/** None for a key, and for a screen reader, which names the corner of the screen. */
function placeOf(event?: GestureResponderEvent): Place | null {
  const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
  return x && y ? { x, y } : null;
}

function isNear(a: Place | null, b: Place | null): boolean {
  return !!a && !!b && Math.abs(a.x - b.x) < SAME_PLACE && Math.abs(a.y - b.y) < SAME_PLACE;
}
