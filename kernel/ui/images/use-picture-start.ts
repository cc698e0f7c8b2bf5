import { useEffect, useState } from 'react';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';

const IDLE_WITHIN_MS = 400;

/** Whether a picture may load yet: never while inactive, and a deferred one after the first frames. */
export function usePictureStart(active: boolean, defer: boolean, deferMs: number): boolean {
  const [waited, setWaited] = useState(false);
  const waits = active && defer;
  // Not when the effect ends: a screen that comes back would show its pictures anew.
  if (waited && !waits) setWaited(false);
  useEffect(() => {
    if (!waits || waited) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancelIdle = runWhenIdle(() => {
      timer = setTimeout(() => setWaited(true), deferMs);
    }, IDLE_WITHIN_MS);
    return () => {
      cancelIdle();
      clearTimeout(timer);
    };
  }, [waits, waited, deferMs]);
  return active && (!defer || waited);
}
