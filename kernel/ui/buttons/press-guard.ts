import { useRef } from 'react';

const REPEAT_GAP_MS = 280;

/** One guard a button: tells whether this press counts, or is the second tap of an impatient finger. */
export function usePressGuard(): () => boolean {
  const isClosed = useRef(false);
  return () => {
    if (isClosed.current) return false;
    isClosed.current = true;
    // Not by the time between the two: a phone that is busy with the first hears the second late, yet before the timer.
    setTimeout(() => {
      isClosed.current = false;
    }, REPEAT_GAP_MS);
    return true;
  };
}
