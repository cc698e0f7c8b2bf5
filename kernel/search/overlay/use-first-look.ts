import { useEffect, useState } from 'react';

const PATIENCE_MS = 2000;

/**
 * True while the first hits of a search are on their way: what stands below them would move under the finger that
 * reaches for it. Who waits longer gets it all the same.
 */
export function useFirstLook(isLooking: boolean): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isLooking) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isLooking]);
  return isLooking && !isLate;
}
