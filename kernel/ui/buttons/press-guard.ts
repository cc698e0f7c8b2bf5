import { useRef } from 'react';

const REPEAT_GAP_MS = 280;

/** One guard a button: tells whether this press counts, or is the second tap of an impatient finger. */
export function usePressGuard(): () => boolean {
  const acceptedAt = useRef<number | null>(null);
  return () => {
    const now = performance.now();
    if (acceptedAt.current !== null && now - acceptedAt.current < REPEAT_GAP_MS) return false;
    acceptedAt.current = now;
    return true;
  };
}
