/*
 * Keeps what framed pages store as pairs of name and text in the app's key-value store, under one
 * prefixed key for each storage name. Reads and saves pass through the same check, which drops
 * whatever is not a pair of strings. A change in another tab only prompts a new read, whose result
 * goes to the listener.
 */
import { parseJson } from '@/kernel/net/parse-json';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { setKvSoon } from '@/kernel/storage/kv-soon';
import { getKv, listKv, setKv } from '@/kernel/storage/kv-store';
import { MOST_KEPT } from './frame-link-script';

type Entry = [name: string, text: string];

const PREFIX = 'page_storage:';

/** What the page had kept when it was last open. */
export async function readFrameStorage(name: string): Promise<Entry[]> {
  const stored = parseJson(await getKv(keyOf(name)));
  return Array.isArray(stored) ? stored.filter(isEntry) : [];
}

export function keepFrameStorage(name: string, entries: unknown): void {
  if (!Array.isArray(entries)) return;
  const kept = entries.filter(isEntry);
  // Counts names and texts without the JSON around them: [["a","bc"]] counts as 3. Above the limit
  // nothing is written, so what was saved earlier stays.
  if (kept.flat().join('').length <= MOST_KEPT) void setKvSoon(keyOf(name), JSON.stringify(kept));
}

/** Hears what the same page has stored in another tab. */
export function followFrameStorage(name: string, listener: (entries: Entry[]) => void): () => void {
  return subscribeKvChange([keyOf(name)], () => void readFrameStorage(name).then(listener));
}

/** Takes entries out of what pages have kept, whichever page it was. */
export async function dropFrameEntries(isGone: (entry: string) => boolean): Promise<void> {
  const names = (await listKv()).flatMap((key) =>
    key.startsWith(PREFIX) ? key.slice(PREFIX.length) : [],
  );
  // Settles each page by itself, so one that fails doesn't stop the others.
  await Promise.allSettled(
    names.map(async (name) => {
      const entries = await readFrameStorage(name);
      const left = entries.filter(([entry]) => !isGone(entry));
      if (left.length < entries.length) await setKv(keyOf(name), JSON.stringify(left));
    }),
  );
}

function isEntry(value: unknown): value is Entry {
  return Array.isArray(value) && value.length === 2 && value.every((it) => typeof it === 'string');
}

function keyOf(name: string): string {
  return PREFIX + name;
}
