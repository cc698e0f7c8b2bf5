import { createBroadcast } from './broadcast';

/** What a screen can follow by `useValue`. A value that it gives out is shared: never write into it. */
export interface Source<T> {
  /** Gives the very same value until it changes. */
  get(): T;
  subscribe(listener: (value: T) => void): () => void;
}

export interface Cell<T> extends Source<T> {
  /** Sets the value and tells the listeners, unless it is the same one. */
  set(value: T): void;
  /** Sets the initial value again. */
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
