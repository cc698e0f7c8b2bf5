import { createBroadcast } from '@/kernel/signals/broadcast';
import { msSince } from '@/kernel/signals/elapsed';

const STALE_AFTER_MS = 90_000;

/** A mailbox for one request to a screen that may not be mounted yet. */
export interface ParkedIntent<T> {
  /** Tells the screen now, or holds the request until it comes. */
  deliver(value: T): void;
  /** Holds the request even when somebody listens. */
  park(value: T): void;
  take(): T | null;
  /** The listener gets a held request before this returns. */
  subscribe(listener: (value: T) => void): () => void;
}

export function createParkedIntent<T>(): ParkedIntent<T> {
  const requests = createBroadcast<T>();
  let held: { value: T; at: number } | null = null;

  function park(value: T): void {
    held = { value, at: Date.now() };
  }

  function takeHeld(): { value: T } | null {
    const request = held;
    held = null;
    return request && msSince(request.at) <= STALE_AFTER_MS ? request : null;
  }

  return {
    park,
    take: () => takeHeld()?.value ?? null,
    deliver(value) {
      if (requests.listening() === 0) {
        park(value);
        return;
      }
      held = null;
      requests.emit(value);
    },
    subscribe(listener) {
      const unsubscribe = requests.subscribe(listener);
      const request = takeHeld();
      if (request) listener(request.value);
      return unsubscribe;
    },
  };
}
