import { listOf, textOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { createKeyLine } from '@/kernel/signals/key-line';
import { deleteKv, readKv, setKv } from './kv-store';

// Records that get a new key each day would pile up: an index remembers the keys, so that those of other days can go.

interface DayKeyEntry {
  key: string;
  /** The day on which it was written. */
  stamp: string;
}

const MOST_KEYS = 48;

const lines = createKeyLine();

/** Remembers a key of that day. When there are too many, the oldest go with what they hold. */
export function noteDayKey(scope: string, stamp: string, key: string): Promise<void> {
  return changeIndex(scope, (entries) =>
    entries.some((entry) => entry.key === key)
      ? entries
      : [...entries, { key, stamp }].slice(-MOST_KEYS),
  );
}

/** Deletes what was written on other days. */
export function sweepDayKeys(scope: string, stamp: string): Promise<void> {
  return changeIndex(scope, (entries) => {
    const left = entries.filter((entry) => entry.stamp === stamp);
    return left.length < entries.length ? left : entries;
  });
}

/** What falls out of the index is deleted. */
function changeIndex(
  scope: string,
  update: (entries: DayKeyEntry[]) => DayKeyEntry[],
): Promise<void> {
  const indexKey = `orvanta.dayKeys.${scope}`;
  return lines(scope, async () => {
    const { failed, text } = await readKv(indexKey);
    // An index written over what couldn't be read would forget its keys for good.
    if (failed) return;
    const before = listOf(parseJson(text), [], readEntry) ?? [];
    const after = update(before);
    if (after === before) return;
    for (const entry of before) if (!after.includes(entry)) await deleteKv(entry.key);
    await (after.length > 0 ? setKv(indexKey, JSON.stringify(after)) : deleteKv(indexKey));
  });
}

function readEntry(row: unknown): DayKeyEntry | null {
  const key = textOf(row, 'key');
  const stamp = textOf(row, 'stamp');
  return key && stamp ? { key, stamp } : null;
}
