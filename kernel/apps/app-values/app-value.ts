import { parseJson } from '@/kernel/net/parse-json';
import { createBroadcast, type Listener } from '@/kernel/signals/broadcast';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createKeyLine } from '@/kernel/signals/key-line';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { deleteKv, type KvRead, readKv, setKv } from '@/kernel/storage/kv-store';
import {
  GUEST_BUCKET,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { accountPlaceOf } from './account-place';
import { goesOnFrom, joinValues } from './join-values';
import { changeUnsent, readUnsent } from './unsent-values';

/**
 * A text that a micro-app keeps, on the device and in the account. The device's copy is there at once. The account's
 * takes its place unless the device has changed something that the account has not confirmed: then both are joined.
 */
export interface AppValue {
  read(): Promise<KvRead>;
  /**
   * Stores what a page has made of "before", joined with what has come from elsewhere since. Resolves to whether the
   * device kept it. The account hears of it with the next `sync`.
   */
  change(own: string | null, before: string | null): Promise<boolean>;
  /** Forced, it sends what was changed up to now. Resolves to whether the account has answered. */
  sync(force?: boolean): Promise<boolean>;
  /** Hears each new text on the device, whoever has changed it, and keeps it in step with the account. */
  subscribe(listener: Listener<string | null>): () => void;
}

const values = new Map<string, AppValue>();
/** Reading a value, joining it and writing it back must not be interrupted by another change of the same value. */
const lines = createKeyLine();

export function appValue(name: string, bucket: WorkspaceBucket): AppValue {
  const value = values.get(name) ?? createAppValue(name, bucket);
  values.set(name, value);
  return value;
}

function createAppValue(name: string, bucket: WorkspaceBucket): AppValue {
  const isOfAccount = bucket !== GUEST_BUCKET;
  const account = accountPlaceOf(name, bucket);
  const news = createBroadcast<string | null>();

  function hold(text: string | null): Promise<boolean> {
    const landing = text === null ? deleteKv(name) : setKv(name, text);
    news.emit(text);
    return landing;
  }

  /**
   * Joins the account's text with the device's and stores the result here. Returns the text that the account still
   * needs, or null when it needs none.
   */
  async function join(theirs: string | null): Promise<{ text: string | null } | null> {
    const held = await readKv(name);
    const unsent = await readUnsent();
    if (held.failed || !unsent || !stillCurrentWorkspace(bucket)) return null;
    const isUnsent = Object.hasOwn(unsent, name);
    const known = unsent[name] ?? [];
    const before = baseOf(theirs, known);
    const isOurs = isUnsent || (theirs === null && !account.deletes);
    const text = isOurs ? joinTexts(theirs, before, held.text) : theirs;
    if (text !== held.text) await hold(text);
    if (text !== theirs) {
      await noteUnsent([theirs, text]);
      return { text };
    }
    if (isUnsent) await noteUnsent(null);
    return null;
  }

  /** Remembers that this value still has to be sent. Null removes the entry, once the account has everything. */
  function noteUnsent(known: (string | null)[] | null): Promise<void> {
    return changeUnsent(({ [name]: _, ...others }) =>
      known ? { ...others, [name]: known } : others,
    );
  }

  const sync = createSingleFlight(async () => {
    if (!isOfAccount || !stillCurrentWorkspace(bucket)) return false;
    const answer = await account.read();
    if (!answer.ok || !stillCurrentWorkspace(bucket)) return false;
    const lacking = await lines(name, () => join(answer.value.value));
    if (lacking && stillCurrentWorkspace(bucket) && (await account.write(lacking.text))) {
      await lines(name, async () => {
        // It may have been changed again while it was sent.
        const held = await readKv(name);
        if (held.failed || !stillCurrentWorkspace(bucket)) return;
        await noteUnsent(held.text === lacking.text ? null : [lacking.text]);
      });
    }
    return true;
  });

  return {
    read: () => readKv(name),
    sync,
    change: (own, before) =>
      lines(name, async () => {
        const held = await readKv(name);
        // The stored value can't be read. Writing now would replace, say, a whole list with its newest row.
        if (held.failed || !stillCurrentWorkspace(bucket)) return false;
        const text = held.text === null ? own : joinTexts(held.text, before, own);
        // An unchanged text needs no writing. A deletion does, even if this device never had the value: the account may
        // have it.
        if (text === held.text && text !== null) return true;
        if (isOfAccount) {
          await changeUnsent((unsent) =>
            Object.hasOwn(unsent, name) ? null : { ...unsent, [name]: [held.text ?? before] },
          );
        }
        return hold(text);
      }),
    subscribe(listener) {
      const readAgain = async () => {
        const held = await readKv(name);
        if (!held.failed) listener(held.text);
      };
      const stops = [
        news.subscribe(listener),
        subscribeKvChange([name], () => void readAgain()),
        subscribeOnlineReturn(() => void sync()),
        subscribeForegroundReturn(() => void sync()),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
}

/**
 * Finds the text that the account's present text was made from. A text that was sent without an answer may have
 * arrived, so it is a candidate too.
 */
function baseOf(theirs: string | null, known: readonly (string | null)[]): string | null {
  if (known.includes(theirs)) return theirs;
  const [first = null, ...sent] = known;
  const [value, was] = [theirs, first].map(parseJson);
  return sent.findLast((text) => goesOnFrom(parseJson(text), was, value)) ?? first;
}

function joinTexts(theirs: string | null, before: string | null, own: string | null) {
  if (own === null || theirs === null || theirs === before) return own;
  if (own === before) return theirs;
  const ours = parseJson(own);
  const joined = joinValues(parseJson(theirs), parseJson(before), ours);
  // A text that is no JSON can't be joined, and stays as it was written.
  return joined === ours ? own : JSON.stringify(joined);
}
