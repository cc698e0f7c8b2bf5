import { useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

const REPEAT_GAP_MS = 280;
/** Half of a target: whoever means the neighbour taps further away. */
const SAME_PLACE = 22;

interface Place {
  x: number;
  y: number;
}

/** Where a finger has pressed last. */
let lastPlace: Place | null = null;

/** Where something else has just come to stand: for a moment, a tap there is meant for what was there before. */
let changedPlace: Place | null = null;

/**
 * One guard a button: tells whether this press counts, or is the second tap of an impatient finger, be it one that was
 * meant for another button, which the first tap has taken away or covered. A button that `repeats` takes each tap that is
 * its own.
 */
export function usePressGuard(repeats = false): (event?: GestureResponderEvent) => boolean {
  const own = useRef<{ place: Place | null } | null>(null);
  useLayoutEffect(
    () => () => {
      const place = own.current?.place;
      // Whoever covers this place already may need longer.
      if (place && !isNear(place, changedPlace)) changedPlace = place;
    },
    [],
  );
  return (event) => {
    const place = placeOf(event);
    if (isNear(place, changedPlace)) return false;
    if (place) lastPlace = place;
    if (own.current) return repeats;
    own.current = { place };
    // A timer, not the time between two taps: a phone that is busy with the first tap reports the second one late, but
    // still before the timer runs out.
    setTimeout(() => {
      own.current = null;
      if (changedPlace === place) changedPlace = null;
    }, REPEAT_GAP_MS);
    return true;
  };
}

/**
 * For a surface that comes or begins to leave. Counted from now, not from the press: on a slow phone the surface comes
 * late, and nobody has seen it yet.
 */
export function dropSecondTap(gapMs = REPEAT_GAP_MS): void {
  const place = lastPlace && { ...lastPlace };
  changedPlace = place;
  setTimeout(() => {
    if (changedPlace === place) changedPlace = null;
  }, gapMs);
}

/** None for a key, and for a screen reader, which names the corner of the screen. */
function placeOf(event?: GestureResponderEvent): Place | null {
  const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
  return x && y ? { x, y } : null;
}

function isNear(a: Place | null, b: Place | null): boolean {
  return !!a && !!b && Math.abs(a.x - b.x) < SAME_PLACE && Math.abs(a.y - b.y) < SAME_PLACE;
}
