import type { Source } from '@/kernel/signals/cell';
import { runOnKvLine } from '@/kernel/signals/key-line';
import { type KeepKind, reportKeep } from '@/kernel/storage/keep-echo';
import { deleteKv, readKv } from '@/kernel/storage/kv-store';
import { settleKv, stepKv } from '@/kernel/storage/kv-turn';
import {
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  stillSameHand,
  type WorkspaceBucket,
} from './bucket';
import { takeCarriedKv } from './guest-carry';
import { createRecordCopy, type RecordForm } from './record-copy';
import { createRecordView, type Found } from './record-view';

interface KeptRecordOptions<T> extends RecordForm<T> {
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
  /**
   * What the device holds at this moment, where another tab may just have written. It is not shown for that. A device that
   * can't be read leaves what the app knows.
   */
  readNow(): Promise<T>;
  /**
   * Stores what `update` makes of the newest value. Changes run one after the other. Resolves to the new value, or
   * to null when nothing was changed: `update` gave null, the account changed, or the device could not be read.
   *
   * The change shows at once. Where another tab has written at the same moment, `update` runs once more, on what that
   * one has stored: what it notes aside must be that of its last run.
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

export function createKeptRecord<T>(options: KeptRecordOptions<T>): KeptRecord<T> {
  const { empty, kind = 'entry', echo = true } = options;
  const copy = createRecordCopy(options);
  const { isCarried, keyOf, parseText } = copy;
  const view = createRecordView(copy, echo);

  /** Reads the value of another bucket than the present one, without keeping it in memory. */
  async function findStored(bucket: WorkspaceBucket): Promise<Found<T>> {
    const { failed, text } = await readKv(keyOf(bucket));
    return failed ? { state: 'failed' } : { state: 'held', value: parseText(text), text };
  }

  const record: KeptRecord<T> = {
    get: view.peek,
    subscribe: view.subscribe,

    async load() {
      view.bind();
      const found = await view.find(await settledWorkspaceBucket());
      return found.state === 'held' ? found.value : (view.peek() ?? empty);
    },

    async readNow() {
      const bucket = await settledWorkspaceBucket();
      await settleKv(keyOf(bucket));
      const { failed, text } = await copy.read(bucket);
      return failed ? (view.peek() ?? empty) : parseText(text);
    },

    async change(update, options = {}) {
      const { tellUser = true, onLanded, bucket: begunIn } = options;
      view.bind();
      const present = await settledWorkspaceBucket();
      let isOurs = !begunIn || begunIn === present || (isCarried && stillSameHand(begunIn));
      const bucket: WorkspaceBucket = isOurs ? present : (begunIn ?? present);
      let value: T | null = null;
      /** Whether the stored value is another than the one that is shown. */
      let isNews = false;
      /** Whether a guest has signed in before the change, and takes the record along. */
      let hasMoved = false;

      function again(stored: string | null): string | null {
        isNews = true;
        value = update(parseText(stored));
        return value === null ? null : JSON.stringify(value);
      }

      const begun = await runOnKvLine(keyOf(bucket), async () => {
        let found = await (isOurs ? view.find(bucket) : findStored(bucket));
        // Its account has left in this very moment. Who names the bucket wants it kept all the same.
        if (begunIn && isOurs && !stillCurrentWorkspace(bucket)) {
          hasMoved = isCarried && stillSameHand(bucket);
          if (hasMoved) return null;
          isOurs = false;
          found = await findStored(bucket);
        }
        // Nothing is written after a failed read: a list of one would replace everything that could not be read.
        if (found.state === 'failed' && tellUser) reportKeep(false, kind);
        if (found.state !== 'held' || (isOurs && !stillCurrentWorkspace(bucket))) return null;
        value = update(found.value);
        if (value === null) return null;
        const text = JSON.stringify(value);
        if (isOurs) view.hold({ bucket, value, text });
        const writing = stepKv(keyOf(bucket), { from: found.text, to: text, again });
        if (isOurs && echo) view.tell(value);
        // The account may be back by now, and have read the value from before this change.
        if (!isOurs && stillCurrentWorkspace(bucket)) view.readAgain();
        // The next change needn't wait until this one has had its turn among the tabs.
        return { writing };
      });
      if (hasMoved) return record.change(update, options);
      if (!begun) return null;
      const landed = await begun.writing;
      if (isNews && stillCurrentWorkspace(bucket)) view.readAgain();
      if (value === null) return null;
      onLanded?.(landed);
      if (tellUser) reportKeep(landed, kind);
      return value;
    },

    async clearIn(given) {
      view.bind();
      const present = await settledWorkspaceBucket();
      const bucket = given ?? present;
      return runOnKvLine(keyOf(bucket), async () => {
        const guest = isCarried
          ? await takeCarriedKv(keyOf, bucket)
          : { waiting: null, gone: true };
        const own = parseText((await readKv(keyOf(bucket))).text);
        const removing = deleteKv(keyOf(bucket));
        if (stillCurrentWorkspace(bucket)) {
          view.hold({ bucket, value: empty, text: null });
          view.tell(empty);
        }
        const landing = (await removing) && guest.gone ? 'kept' : 'session';
        return { landing, own, waiting: parseText(guest.waiting) };
      });
    },
  };
  return record;
}
