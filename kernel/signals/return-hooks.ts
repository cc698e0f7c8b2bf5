/*
 * Keeps counts of returns to the app and to the network in component state, so that an effect can
 * reread whenever either grows.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { subscribeForegroundReturn } from './foreground';
import { subscribeOnlineReturn } from './online';

const REREAD_AFTER_MS = 60_000;

/** Counts the returns to the app after at least that long away. */
export function useForegroundReturn(minAwayMs: number): number {
  const [count, setCount] = useState(0);
  useEffect(
    () =>
      subscribeForegroundReturn((awayMs) => {
        // Updating from the previous count keeps it out of the dependencies, so a return doesn't
        // renew the subscription.
        if (awayMs >= minAwayMs) setCount((before) => before + 1);
      }),
    [minAwayMs],
  );
  return count;
}

export function useOnlineReturn(): number {
  const [count, setCount] = useState(0);
  useEffect(() => subscribeOnlineReturn(() => setCount((before) => before + 1)), []);
  return count;
}

/** Reads again after each longer absence, never on mount. */
export function useRereadOnReturn(reread: () => void, minAwayMs = REREAD_AFTER_MS): void {
  const foregroundReturns = useForegroundReturn(minAwayMs);
  const onlineReturns = useOnlineReturn();
  // Calls the function of the latest render, so a fresh closure on each render doesn't run the
  // effect again.
  const rereadNewest = useEffectEvent(reread);
  useEffect(() => {
    if (foregroundReturns > 0 || onlineReturns > 0) rereadNewest();
  }, [foregroundReturns, onlineReturns]);
}
