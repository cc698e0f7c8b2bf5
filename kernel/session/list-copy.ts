import { parseJson } from '@/kernel/net/parse-json';
import type { Result } from '@/kernel/net/result';
import { msSince } from '@/kernel/signals/elapsed';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { getKv, setKv } from '@/kernel/storage/kv-store';

type Rows<T> = readonly T[];

/** Applies to a list what the server has just confirmed. Null when only the server can tell the new list. */
export type ListUpdate<T> = (rows: Rows<T>, id: string) => Rows<T> | null;

interface ListCopyOptions<T> {
  id: string;
  /** Where the device keeps it; null for one that stays in memory. */
  storageKey: string | null;
  read(id: string): Promise<Result<Rows<T>>>;
  parse(stored: unknown): Rows<T> | null;
  freshMs: number;
  /** Whether the list can truly be empty. If not, an empty answer is a fault of the server. */
  mayBeEmpty: boolean;
  /** Whether language and account are still those that the list was asked for in. */
  isCurrent(): boolean;
  onChange(): void;
}

/** The copy of a shared list in one language, and for one account where each has its own. */
export type ListCopy<T> = ReturnType<typeof createListCopy<T>>;

export function createListCopy<T>({
  id,
  storageKey,
  read,
  parse,
  freshMs,
  mayBeEmpty,
  isCurrent,
  onChange,
}: ListCopyOptions<T>) {
  let rows: Rows<T> | null = null;
  /** When the server sent the rows; 0 for rows that count as old. */
  let toldAt = 0;
  /** Changes made since the last read began: its answer may not know of them. */
  let updates: ListUpdate<T>[] = [];

  function show(next: Rows<T>, at: number): void {
    rows = next;
    toldAt = at;
    onChange();
  }

  function keep(): void {
    if (storageKey) void setKv(storageKey, JSON.stringify(rows));
  }

  function put(told: Rows<T>): void {
    if (told.length === 0 && !mayBeEmpty) return;
    show(told, Date.now());
    keep();
  }

  const restore = createOnce(async (): Promise<void> => {
    const kept = storageKey && parse(parseJson(await getKv(storageKey)));
    // Rows that have come from the server meanwhile are newer than the kept ones.
    if (kept && kept.length > 0 && rows === null) show(kept, 0);
  });

  const readNow = createSingleFlight(async (): Promise<Result<Rows<T>>> => {
    updates = [];
    const answer = await read(id);
    if (!isCurrent()) {
      return { ok: false, failure: { reason: 'cancelled', status: 0, error: 'http' } };
    }
    const before = rows;
    if (answer.ok) put(answer.value);
    if (rows !== before) for (const update of updates) change(update);
    if (rows === null) await restore();
    return answer.ok ? { ok: true, value: rows ?? [] } : answer;
  });

  function change(update: ListUpdate<T>): void {
    if (rows === null) return;
    const next = update(rows, id);
    if (next === rows) return;
    show(next ?? rows, next ? toldAt : 0);
    if (next) keep();
  }

  return {
    get: () => rows,
    restore,
    put,
    async load(force: boolean): Promise<Result<Rows<T>>> {
      if (rows && !force && msSince(toldAt) < freshMs) return { ok: true, value: rows };
      return readNow(force);
    },
    change(update: ListUpdate<T>): void {
      updates.push(update);
      change(update);
    },
  };
}
