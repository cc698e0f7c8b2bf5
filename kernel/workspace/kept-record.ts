import { subscribeAccountChange } from '@/kernel/session/session-store';
import { callSafely, createBroadcast } from '@/kernel/signals/broadcast';
import type { Source } from '@/kernel/signals/cell';
import { runOnKvLine } from '@/kernel/signals/key-line';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { type KeepKind, reportKeep } from '@/kernel/storage/keep-echo';
import { type KvChange, subscribeKvChange } from '@/kernel/storage/kv-change';
import { deleteKv, type KvRead, readKv, setKv } from '@/kernel/storage/kv-store';
import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  stillSameHand,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from './bucket';
import { adoptFormer } from './former-keys';
import { joinBoth, readCarried, takeCarriedKv } from './guest-carry';
import { type RecordPrefix, recordKey, STORED_RECORDS } from './stored-records';

interface KeptRecordOptions<T> {
  /** The beginning of the storage key. `STORED_RECORDS` says what sign-in, sign-out and deletion do to it. */
  prefix: RecordPrefix;
  /** What a workspace holds that has stored nothing. */
  empty: T;
  /** Checks what was stored, already parsed as JSON; null when it is no such record. */
  parse(stored: unknown): T | null;
  /** Joins both values when an account and the guest who signs in each have one; without it the account's wins. */
  merge?(account: T, guest: T): T;
  /** Keys of earlier releases, which become the guest's copy while there is none. Lists are joined in this order. */
  former?: readonly string[];
  /** How the user is told of a change that the device did not keep. */
  kind?: KeepKind;
  /** False: subscribers hear only what happened elsewhere, neither the first value nor changes made here. */
  echo?: boolean;
}

interface ClearedRecord<T> {
  /** "session": gone for this run of the app, but the device refused, and it may be back at the next start. */
  landing: 'kept' | 'session';
  /** What the workspace held. */
  own: T;
  /** What a guest had left, which would have moved into the account. */
  waiting: T;
}

interface ChangeOptions {
  /**
   * Whose record is changed, for work that may end under another account than it began. The stored record changes, and
   * the screens keep what they show. What a guest began belongs to the account that has signed in since.
   */
  bucket?: WorkspaceBucket;
  /** False: a change that the device does not keep is nothing the user must know of. */
  tellUser?: boolean;
  /** Hears whether the device kept it, before the change is over. */
  onLanded?: (landed: boolean) => void;
}

/** One value per workspace, kept on the device. What it hands out is shared: never write into it. */
export interface KeptRecord<T> extends Source<T | null> {
  /** The value of the present workspace, or null while it has not been read. Screens take it by `useValue`. */
  get(): T | null;
  /** Never rejects: a failed read gives the empty value, and the next call reads again. */
  load(): Promise<T>;
  /** What the device holds at this moment, where another tab may just have written. It is not shown for that. */
  readNow(): Promise<T>;
  /**
   * Stores what `update` makes of the newest value. Changes run one after the other. Resolves to the new value, or
   * to null when nothing was changed: `update` gave null, the account changed, or the device could not be read.
   */
  change(update: (value: T) => T | null, options?: ChangeOptions): Promise<T | null>;
  /**
   * Hears the value as soon as it is known, which makes the record read it, and then each new one; the empty one
   * when the account changes.
   */
  subscribe(listener: (value: T) => void): () => void;
  /** Clears the record of any bucket, by default the present one. */
  clearIn(bucket?: WorkspaceBucket): Promise<ClearedRecord<T>>;
}

type Found<T> = { state: 'held'; value: T } | { state: 'failed' | 'gone' };

export function createKeptRecord<T>(options: KeptRecordOptions<T>): KeptRecord<T> {
  const { prefix, empty, parse, merge, kind = 'entry', echo = true, former } = options;
  const carried = STORED_RECORDS[prefix].guest === 'carried';
  const keyOf = (bucket: WorkspaceBucket) => recordKey(prefix, bucket);
  const values = createBroadcast<T>();
  /**
   * The value in memory. One that is not fresh stays on screen until it has been read again, but no change builds on
   * it.
   */
  let held: { bucket: WorkspaceBucket; value: T; isFresh: boolean } | null = null;
  /** Counts up whenever a read that is under way may have become stale. */
  let epoch = 0;

  const bind = createOnce(() => {
    subscribeAccountChange((_session, before) => {
      // A guest who signs in takes the data along.
      if (before.kind === 'guest' && carried && echo) {
        distrust();
      } else {
        hold(null);
        values.emit(empty);
      }
      if (echo) void tellAfresh();
    });
    const hear = (change: KvChange) => {
      if (change && !change.has(keyOf(workspaceCacheBucket()))) return;
      distrust();
      void tellAfresh();
    };
    subscribeKvChange(`${prefix}.`, hear, distrust);
  });

  function hold(next: { bucket: WorkspaceBucket; value: T } | null): void {
    held = next && { ...next, isFresh: true };
    epoch += 1;
  }

  function distrust(): void {
    if (held) held.isFresh = false;
    epoch += 1;
  }

  function peek(): T | null {
    const isOurs = carried ? stillSameHand : stillCurrentWorkspace;
    return held && isOurs(held.bucket) ? held.value : null;
  }

  const mergeTexts =
    merge &&
    ((account: string, guest: string): string =>
      JSON.stringify(merge(parseText(account), parseText(guest))));

  function parseText(text: string | null): T {
    if (text === null) return empty;
    try {
      return parse(JSON.parse(joinBoth(text, mergeTexts))) ?? empty;
    } catch {
      return empty;
    }
  }

  /** A guest's copy moves into the account that reads. */
  async function readDevice(bucket: WorkspaceBucket): Promise<KvRead> {
    if (former && bucket === GUEST_BUCKET) {
      await adoptFormer(keyOf(bucket), former, (value) => parse(value) !== null);
    }
    return carried ? readCarried(keyOf, mergeTexts) : readKv(keyOf(bucket));
  }

  /** The value of that bucket, read when it is not held yet. */
  const find = createKeyedSingleFlight(async (bucket: WorkspaceBucket): Promise<Found<T>> => {
    while (stillCurrentWorkspace(bucket)) {
      if (held?.isFresh && held.bucket === bucket) return { state: 'held', value: held.value };
      const asked = epoch;
      const read = await readDevice(bucket);
      if (asked !== epoch || !stillCurrentWorkspace(bucket)) continue;
      if (read.failed) {
        showEmpty(bucket);
        return { state: 'failed' };
      }
      const value = parseText(read.text);
      hold({ bucket, value });
      if (echo) values.emit(value);
    }
    return { state: 'gone' };
  });

  /** Reads the value of another bucket than the present one, without keeping it in memory. */
  async function findStored(bucket: WorkspaceBucket): Promise<Found<T>> {
    const { failed, text } = await readKv(keyOf(bucket));
    return failed ? { state: 'failed' } : { state: 'held', value: parseText(text) };
  }

  /**
   * Shows the empty value where the device can't be read, or the screens would wait forever. It isn't fresh, so the
   * next look reads again.
   */
  function showEmpty(bucket: WorkspaceBucket): void {
    if (peek() !== null) return;
    held = { bucket, value: empty, isFresh: false };
    if (echo) values.emit(empty);
  }

  async function tellAfresh(): Promise<void> {
    if (values.listening() === 0) return;
    const found = await find(await settledWorkspaceBucket());
    // With an echo, reading the value has already told the listeners.
    if (!echo && found.state === 'held') values.emit(found.value);
  }

  return {
    get: peek,

    async load() {
      bind();
      const found = await find(await settledWorkspaceBucket());
      return found.state === 'held' ? found.value : (peek() ?? empty);
    },

    async readNow() {
      return parseText((await readDevice(await settledWorkspaceBucket())).text);
    },

    async change(update, { tellUser = true, onLanded, bucket: begunIn } = {}) {
      bind();
      const present = await settledWorkspaceBucket();
      const isOurs = !begunIn || begunIn === present || (carried && stillSameHand(begunIn));
      const bucket = isOurs ? present : begunIn;
      return runOnKvLine(keyOf(bucket), async () => {
        const found = await (isOurs ? find(bucket) : findStored(bucket));
        // Nothing is written after a failed read: a list of one would replace everything that could not be read.
        if (found.state === 'failed' && tellUser) reportKeep(false, kind);
        if (found.state !== 'held' || (isOurs && !stillCurrentWorkspace(bucket))) return null;
        const value = update(found.value);
        if (value === null) return null;
        if (isOurs) hold({ bucket, value });
        const writing = setKv(keyOf(bucket), JSON.stringify(value));
        if (isOurs && echo) values.emit(value);
        const landed = await writing;
        // The account may be back by now, and have read the value from before this change.
        if (!isOurs && stillCurrentWorkspace(bucket)) {
          distrust();
          void tellAfresh();
        }
        onLanded?.(landed);
        if (tellUser) reportKeep(landed, kind);
        return value;
      });
    },

    subscribe(listener) {
      bind();
      const unsubscribe = values.subscribe(listener);
      const value = echo ? peek() : null;
      if (value !== null) callSafely(listener, value);
      // What a guest left is still shown to the account that has signed in since, but has to move in.
      if (echo && (value === null || !held?.isFresh)) void tellAfresh();
      return unsubscribe;
    },

    async clearIn(given) {
      bind();
      const present = await settledWorkspaceBucket();
      const bucket = given ?? present;
      return runOnKvLine(keyOf(bucket), async () => {
        const guest = carried ? await takeCarriedKv(keyOf, bucket) : { waiting: null, gone: true };
        const own = parseText((await readKv(keyOf(bucket))).text);
        const removing = deleteKv(keyOf(bucket));
        if (stillCurrentWorkspace(bucket)) {
          hold({ bucket, value: empty });
          values.emit(empty);
        }
        const landing = (await removing) && guest.gone ? 'kept' : 'session';
        return { landing, own, waiting: parseText(guest.waiting) };
      });
    },
  };
}
