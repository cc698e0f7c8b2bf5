/*
 * Keeps views in step with the part of the day, through a timer and a check on return to the
 * foreground.
 */
import { useSyncExternalStore } from 'react';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { currentWonderPhase, nextPhaseAt, type WonderPhase } from './phase';

/** The part of the day; its reader is drawn again when the next one begins. */
export function useWonderPhase(): WonderPhase {
  // The snapshot is a plain string, so a call of `tell` within the same phase draws nothing again.
  return useSyncExternalStore(subscribePhase, readPhase, readPhase);
}

function readPhase(): WonderPhase {
  return currentWonderPhase();
}

function subscribePhase(tell: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const waitForNext = () => {
    // Each round overwrites `timer`, so that leaving clears the one still pending.
    timer = setTimeout(
      () => {
        tell();
        waitForNext();
      },
      Math.max(1000, nextPhaseAt(new Date()) - Date.now()),
    );
  };
  waitForNext();
  const leave = subscribeForegroundReturn(tell);
  return () => {
    clearTimeout(timer);
    leave();
  };
}
