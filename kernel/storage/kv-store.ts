import { createBroadcast } from '@/kernel/signals/broadcast';
import { createKeyLine } from '@/kernel/signals/key-line';
import { listNative, readNative, removeNative, writeNative } from './native-kv';

/** What a read found: `failed` when the device could not say whether the key holds anything. */
export type KvRead = { failed: false; text: string | null } | { failed: true; text: null };

const lines = createKeyLine();
/** What this process last wrote, until it deletes it. Reads never fill it. */
const memory = new Map<string, string>();
/** Keys whose last write or removal the device refused, in the order in which they joined. */
const refused = new Set<string>();
/** Keys whose value a debounced write still holds back. */
const staged = new Set<string>();

const landings = createBroadcast();
const refusals = createBroadcast();
const elsewhere = createBroadcast();

let retrying: Promise<boolean> | null = null;
/** The beginnings of keys whose values can be had again: they go before a write of the user's is refused. */
const expendable = new Set<string>();

/** The text under the key. A failed read counts as none: before changing and writing back, use `readKv`. */
export async function getKv(key: string): Promise<string | null> {
  return (await readKv(key)).text;
}

/** As `getKv`, but tells "there is none" from "the device failed to answer". */
export function readKv(key: string): Promise<KvRead> {
  return lines(key, async (): Promise<KvRead> => {
    const own = memory.get(key) ?? null;
    if (refused.has(key) || staged.has(key)) return { failed: false, text: own };
    try {
      // Never answers with the copy in memory when the device has none: another tab may have removed the value.
      return { failed: false, text: await readNative(key) };
    } catch {
      return own === null ? { failed: true, text: null } : { failed: false, text: own };
    }
  });
}

/** What the device itself holds, without what is held back here. It has failed too where this process knows better. */
export function readBeneath(key: string): Promise<KvRead> {
  return lines(key, async (): Promise<KvRead> => {
    if (refused.has(key)) return { failed: true, text: null };
    try {
      return { failed: false, text: await readNative(key) };
    } catch {
      return { failed: true, text: null };
    }
  });
}

/** Resolves to whether the device kept the write. The value is read back at once in any case. */
export function setKv(key: string, value: string): Promise<boolean> {
  memory.set(key, value);
  staged.delete(key);
  return lines(key, () => settle(key, write(key, value)));
}

export function letGoFirst(prefix: string): void {
  expendable.add(prefix);
}

/** Resolves to whether the device kept the removal. */
export function deleteKv(key: string): Promise<boolean> {
  forget(key);
  return lines(key, () => settle(key, removeNative(key)));
}

/** As `deleteKv`, without waiting for what is already queued for the key. */
export function removeKv(key: string): Promise<boolean> {
  forget(key);
  return settle(key, removeNative(key));
}

/** Shows the value to readers before it is written; the caller writes it later. */
export function stageKv(key: string, value: string): void {
  memory.set(key, value);
  staged.add(key);
}

/** Whether what was held back for the key is still its value here. */
export function isStaged(key: string): boolean {
  return staged.has(key);
}

/** False when the key has been written or deleted since: what was held back is older. */
export function unstageKv(key: string): boolean {
  return staged.delete(key);
}

/** The keys that hold something, those whose write is still refused included. */
export async function listKv(): Promise<string[]> {
  const stored = await listNative().catch(() => []);
  return [...new Set([...stored, ...memory.keys()])];
}

export function hasRefusedKv(): boolean {
  return refused.size > 0;
}

/** Tries the refused writes again, one after the other. Resolves to whether at least one landed. */
export function retryRefusedKv(): Promise<boolean> {
  if (retrying) return retrying;
  if (refused.size === 0) return Promise.resolve(false);
  retrying = retryEach([...refused]).finally(() => {
    retrying = null;
  });
  return retrying;
}

/** Another writer of the same store has written the key, or, without a key, all of them. */
export function noteKvWrittenElsewhere(key?: string): void {
  if (key === undefined) {
    refused.clear();
    return;
  }
  refused.delete(key);
  if (!retrying && refused.size > 0) notify(elsewhere);
}

/** A write landed while others are still refused: the device takes writes again. */
export const subscribeKvLanded = landings.subscribe;
/** The first refusal of a streak. */
export const subscribeKvRefused = refusals.subscribe;
export const subscribeKvElsewhere = elsewhere.subscribe;

function forget(key: string): void {
  memory.delete(key);
  staged.delete(key);
}

async function retryEach(keys: string[]): Promise<boolean> {
  let landed = false;
  for (const key of keys) {
    // Skips a key that was written meanwhile, here or in another tab: a second write would only put an older value
    // back.
    if (!refused.has(key)) continue;
    const value = memory.get(key);
    const attempt = () => (value === undefined ? removeNative(key) : write(key, value));
    if (await lines(key, () => settle(key, attempt()))) landed = true;
  }
  return landed;
}

async function write(key: string, value: string): Promise<void> {
  try {
    await writeNative(key, value);
  } catch (error) {
    if (isExpendable(key) || !(await makeRoom())) throw error;
    await writeNative(key, value);
  }
}

/** Deletes what can be had again, to make room. Resolves to whether anything was deleted. */
async function makeRoom(): Promise<boolean> {
  const keys = (await listNative().catch(() => [])).filter(isExpendable);
  const gone = await Promise.all(keys.map(removeKv));
  return gone.includes(true);
}

function isExpendable(key: string): boolean {
  return [...expendable].some((prefix) => key.startsWith(prefix));
}

async function settle(key: string, operation: Promise<void>): Promise<boolean> {
  try {
    await operation;
  } catch {
    const first = refused.size === 0;
    refused.add(key);
    if (first && !retrying) notify(refusals);
    return false;
  }
  refused.delete(key);
  if (!retrying && refused.size > 0) notify(landings);
  return true;
}

/** Heard as soon as the running step ends, never from inside a write. */
function notify(signal: typeof landings): void {
  if (signal.listening() > 0) queueMicrotask(() => signal.emit());
}
