import { useEffect, useState } from 'react';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';

const IDLE_WITHIN_MS = 400;

/** What starts the pictures for which the idle moment has come, and how long each waits after it. */
const waiting = new Map<() => void, number>();

/** Whether a picture may load yet: never while inactive, and a deferred one after the first frames. */
export function usePictureStart(active: boolean, defer: boolean, deferMs: number): boolean {
  const [waited, setWaited] = useState(false);
  const waits = active && defer;
  // Reset here and not when the effect ends: a screen that comes back would load its pictures anew.
  if (waited && !waits) setWaited(false);
  useEffect(() => {
    if (!waits || waited) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const start = () => setWaited(true);
    const cancelIdle = runWhenIdle(() => {
      waiting.set(start, deferMs);
      timer = setTimeout(() => startAll(deferMs), deferMs);
    }, IDLE_WITHIN_MS);
    return () => {
      waiting.delete(start);
      cancelIdle();
      clearTimeout(timer);
    };
  }, [waits, waited, deferMs]);
  return active && (!defer || waited);
}

/** The first whose time has come takes along those that wait equally long: each alone would cost a frame of its own. */
function startAll(deferMs: number): void {
  for (const [start, ms] of waiting) if (ms === deferMs) start();
}
