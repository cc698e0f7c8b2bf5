import { createBroadcast } from './broadcast';

/** What a screen can follow by `useValue`. A value that it gives out is shared: never write into it. */
export interface Source<T> {
  /** The same value until the next news of it. */
  get(): T;
  subscribe(listener: (value: T) => void): () => void;
}

export interface Cell<T> extends Source<T> {
  /** Tells it, unless it is the value that is there. */
  set(value: T): void;
  /** Back to what it began with. */
  reset(): void;
}

/** One plain value in memory, for all who need it. */
export function createCell<T>(initial: T): Cell<T> {
  const changes = createBroadcast<T>();
  let value = initial;
  function set(next: T): void {
    if (Object.is(next, value)) return;
    value = next;
    changes.emit(value);
  }
  return { get: () => value, set, subscribe: changes.subscribe, reset: () => set(initial) };
}
