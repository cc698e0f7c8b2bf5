import { parseJson } from '@/kernel/net/parse-json';
import { setKvSoon } from '@/kernel/storage/kv-soon';
import { getKv } from '@/kernel/storage/kv-store';

type Entry = [name: string, text: string];

/** What the page had kept when it was last open. */
export async function readFrameStorage(name: string): Promise<Entry[]> {
  const stored = parseJson(await getKv(keyOf(name)));
  return Array.isArray(stored) ? stored.filter(isEntry) : [];
}

export function keepFrameStorage(name: string, entries: unknown): void {
  if (Array.isArray(entries)) void setKvSoon(keyOf(name), JSON.stringify(entries.filter(isEntry)));
}

function isEntry(value: unknown): value is Entry {
  return Array.isArray(value) && value.length === 2 && value.every((it) => typeof it === 'string');
}

function keyOf(name: string): string {
  return `page_storage:${name}`;
}
