import { useEffect, useEffectEvent } from 'react';

/**
 * Focuses once each time the wish arises, a moment later: the platform's own autofocus would raise the keyboard
 * while the surface around the input still moves in.
 */
export function useDelayedFocus(wanted: boolean, delayMs: number, focus: () => void): void {
  const focusNow = useEffectEvent(focus);
  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(() => focusNow(), delayMs);
    return () => clearTimeout(timer);
  }, [wanted, delayMs]);
}
