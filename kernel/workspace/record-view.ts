import { subscribeAccountChange } from '@/kernel/session/session-store';
import { callSafely, createBroadcast } from '@/kernel/signals/broadcast';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { type KvChange, subscribeKvChange } from '@/kernel/storage/kv-change';
import { isStoreShared } from '@/kernel/storage/kv-turn';
import {
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  stillSameHand,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from './bucket';
import type { RecordCopy } from './record-copy';

/** "gone": the account has changed. */
export type Found<T> =
  { state: 'held'; value: T; text: string | null } | { state: 'failed' | 'gone' };

interface Held<T> {
  bucket: WorkspaceBucket;
  value: T;
  /** What the value was read from, or written as. Null for a record that isn't there, and where nobody asks. */
  text: string | null;
  /** One that is not fresh stays on screen until it has been read again, but no change builds on it. */
  isFresh: boolean;
}

/** What the app holds of a record, and tells its screens. With `echo` they hear of changes made here too. */
export function createRecordView<T>(copy: RecordCopy<T>, echo: boolean) {
  const { prefix, empty, isCarried, keyOf } = copy;
  const values = createBroadcast<T>();
  let held: Held<T> | null = null;
  /** Counts up whenever a read that is under way may have become stale. */
  let epoch = 0;

  const bind = createOnce(() => {
    subscribeAccountChange((_session, before) => {
      // A guest who signs in takes the data along.
      if (before.kind === 'guest' && isCarried && echo) {
        distrust();
      } else {
        hold(null);
        values.emit(empty);
      }
      if (echo) void tellAfresh();
    });
    const hear = (change: KvChange) => {
      if (!change || change.has(keyOf(workspaceCacheBucket()))) readAgain();
    };
    subscribeKvChange(`${prefix}.`, hear, distrust);
  });

  function hold(next: Omit<Held<T>, 'isFresh'> | null): void {
    held = next && { ...next, text: isStoreShared ? next.text : null, isFresh: true };
    epoch += 1;
  }

  function distrust(): void {
    if (held) held.isFresh = false;
    epoch += 1;
  }

  function readAgain(): void {
    distrust();
    void tellAfresh();
  }

  function peek(): T | null {
    const isOurs = isCarried ? stillSameHand : stillCurrentWorkspace;
    return held && isOurs(held.bucket) ? held.value : null;
  }

  /** The value of that bucket, read when it is not held yet. */
  const find = createKeyedSingleFlight(async (bucket: WorkspaceBucket): Promise<Found<T>> => {
    while (stillCurrentWorkspace(bucket)) {
      if (held?.isFresh && held.bucket === bucket) return { state: 'held', ...held };
      const asked = epoch;
      const { failed, text } = await copy.read(bucket);
      if (asked !== epoch || !stillCurrentWorkspace(bucket)) continue;
      if (failed) {
        showEmpty(bucket);
        return { state: 'failed' };
      }
      const value = copy.parseText(text);
      hold({ bucket, value, text });
      if (echo) values.emit(value);
    }
    return { state: 'gone' };
  });

  /**
   * Shows the empty value where the device can't be read, or the screens would wait forever. It isn't fresh, so the
   * next look reads again.
   */
  function showEmpty(bucket: WorkspaceBucket): void {
    if (peek() !== null) return;
    held = { bucket, value: empty, text: null, isFresh: false };
    if (echo) values.emit(empty);
  }

  async function tellAfresh(): Promise<void> {
    if (values.listening() === 0) return;
    const found = await find(await settledWorkspaceBucket());
    // With an echo, reading the value has already told the listeners.
    if (!echo && found.state === 'held') values.emit(found.value);
  }

  return {
    bind,
    hold,
    readAgain,
    peek,
    find,
    tell: values.emit,

    subscribe(listener: (value: T) => void): () => void {
      bind();
      const unsubscribe = values.subscribe(listener);
      const value = echo ? peek() : null;
      if (value !== null) callSafely(listener, value);
      // What a guest left is still shown to the account that has signed in since, but has to move in.
      if (echo && (value === null || !held?.isFresh)) void tellAfresh();
      return unsubscribe;
    },
  };
}
