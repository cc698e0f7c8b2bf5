/*
 * Gives runs the real time, with a sleep that a signal can cut short by a rejection.
 */
import type { GhostClock } from './run-types';

export const systemClock: GhostClock = { now: () => Date.now(), sleep };

function sleep(ms: number, signal?: AbortSignal): Promise<void> {
  return new Promise((resolve, reject) => {
    // A signal that has fired already sends no further event, so the listener below would not hear
    // it.
    if (signal?.aborted) {
      reject(new Error('aborted'));
      return;
    }
    const stop = () => {
      clearTimeout(timer);
      reject(new Error('aborted'));
    };
    const timer = setTimeout(
      () => {
        signal?.removeEventListener('abort', stop);
        resolve();
      },
      Math.max(0, ms),
    );
    signal?.addEventListener('abort', stop, { once: true });
  });
}
