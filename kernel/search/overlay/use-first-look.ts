import { useEffect, useState } from 'react';

const PATIENCE_MS = 2000;

/**
 * True while the first results of a search are loading. What stands below them stays hidden, since it would move under
 * the user's finger. If the results take long, it is shown anyway.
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
