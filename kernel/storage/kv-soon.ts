import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { setKv, stageKv, unstageKv } from './kv-store';

const QUIET_MS = 220;
const LONGEST_WAIT_MS = 1_000;

interface Entry {
  value: string;
  since: number;
  waiters: ((kept: boolean) => void)[];
}

const pending = new Map<string, Entry>();
let timer: ReturnType<typeof setTimeout> | undefined;
let leaveBound = false;
let flushing: Promise<void> | null = null;

/** Writes after a moment of quiet, so that a run of changes costs one write. Readers see the value at once. */
export function setKvSoon(key: string, value: string): Promise<boolean> {
  stageKv(key, value);
  bindLeave();
  const entry = pending.get(key) ?? { value, since: Date.now(), waiters: [] };
  entry.value = value;
  pending.set(key, entry);
  const kept = new Promise<boolean>((resolve) => entry.waiters.push(resolve));
  rearm();
  return kept;
}

/** Writes what is pending now. Resolves when it has been written. */
export function flushKvSoon(): Promise<void> {
  clearTimeout(timer);
  if (pending.size === 0) return flushing ?? Promise.resolve();
  const batch = [...pending];
  pending.clear();
  const flush = Promise.all(batch.map(write)).then(() => {
    if (flushing === flush) flushing = null;
  });
  flushing = flush;
  return flush;
}

/** Forgets pending writes of those keys. What else they hold is for `deleteKv`. */
export function dropKvSoon(keys: readonly string[]): void {
  for (const key of keys) {
    const entry = pending.get(key);
    if (!entry) continue;
    pending.delete(key);
    unstageKv(key);
    for (const tell of entry.waiters) tell(true);
  }
  if (pending.size === 0) clearTimeout(timer);
}

async function write([key, { value, waiters }]: [string, Entry]): Promise<void> {
  const kept = unstageKv(key) ? await setKv(key, value) : true;
  for (const tell of waiters) tell(kept);
}

function rearm(): void {
  clearTimeout(timer);
  const oldest = Math.min(...[...pending.values()].map(({ since }) => since));
  const left = Math.max(0, oldest + LONGEST_WAIT_MS - Date.now());
  timer = setTimeout(() => void flushKvSoon(), Math.min(QUIET_MS, left));
}

function bindLeave(): void {
  if (leaveBound) return;
  leaveBound = true;
  subscribeForegroundLeave(() => void flushKvSoon());
}
