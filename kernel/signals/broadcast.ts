export type Listener<T> = (value: T) => void;

export interface Broadcast<T> {
  emit(value: T): void;
  subscribe(listener: Listener<T>): () => void;
  listening(): number;
}

/** The emit and subscribe behind every store: one failing listener never keeps the others from hearing. */
export function createBroadcast<T = void>(): Broadcast<T> {
  const listeners = new Set<Listener<T>>();
  return {
    emit(value) {
      for (const listener of [...listeners]) callSafely(listener, value);
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    listening: () => listeners.size,
  };
}

export function callSafely<T>(listener: Listener<T>, value: T): void {
  try {
    listener(value);
  } catch {
    // A listener's fault is its own; the emitter has nobody to tell.
  }
}
