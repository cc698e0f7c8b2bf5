/*
 * Turns true at the next frame or after 24 ms, whichever comes first, and stays true even if it is
 * disabled later.
 */
import { useEffect, useState } from 'react';

const LATEST_MS = 24;

/** True once the first frame has been drawn. */
export function useAfterInteractions(enabled = true): boolean {
  const [isAfter, setIsAfter] = useState(false);
  useEffect(() => {
    if (!enabled) return;
    const pass = () => setIsAfter(true);
    const frame = requestAnimationFrame(pass);
    const timer = setTimeout(pass, LATEST_MS);
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [enabled]);
  return isAfter;
}
