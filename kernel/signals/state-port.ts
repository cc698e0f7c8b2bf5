/** For hosts that hand a value of an account from one part to another. @public */

import { type Broadcast, callSafely, createBroadcast } from './broadcast';

export interface StatePort<T> {
  /** Keeps the value without telling anybody. */
  hold(value: T): T;
  emit(value: T): void;
  subscribe: Broadcast<T>['subscribe'];
  peek(): T | null;
  forget(): void;
}

interface StatePortOptions<T> {
  clone?: (value: T) => T;
  /** Names whose value is held: one held under another bucket stays out of sight. */
  bucket?: () => string;
}

export function createStatePort<T>({ clone, bucket }: StatePortOptions<T> = {}): StatePort<T> {
  const broadcast = createBroadcast<T>();
  let held: { value: T; bucket: string } | null = null;

  function hold(value: T): T {
    const kept = clone ? clone(value) : value;
    held = { value: kept, bucket: bucket?.() ?? '' };
    return kept;
  }

  function peek(): T | null {
    if (!held || (bucket && held.bucket !== bucket())) return null;
    return held.value;
  }

  return {
    hold,
    peek,
    emit: (value) => broadcast.emit(hold(value)),
    subscribe(listener) {
      const unsubscribe = broadcast.subscribe(listener);
      const current = peek();
      if (current !== null) callSafely(listener, current);
      return unsubscribe;
    },
    forget() {
      held = null;
    },
  };
}
