import type { Source } from '@/kernel/signals/cell';
import type { KeptRecord } from '@/kernel/workspace/kept-record';
import { contentKey } from './content-key';
import type { SyncedRow } from './synced-row';

type IsOne<Row> = (one: Row, other: Row) => boolean;

/** What a screen follows, and what code without one waits for. */
interface Shown<T> extends Source<T | null> {
  load(): Promise<T>;
}

/** A record as people see it. What looks as before is the same object: nothing is drawn anew for it. */
export function createShown<Stored extends object, T>(
  record: KeptRecord<Stored>,
  look: (stored: Stored) => T,
  looksAs: (one: Stored, other: Stored) => boolean,
): Shown<T> {
  let known: { stored: Stored; shown: T } | undefined;
  const show = (stored: Stored): T => {
    const isSame = known && (known.stored === stored || looksAs(known.stored, stored));
    const shown = known && isSame ? known.shown : look(stored);
    known = { stored, shown };
    return shown;
  };
  return {
    get() {
      const stored = record.get();
      return stored && show(stored);
    },
    load: async () => show(await record.load()),
    subscribe: (listener) => record.subscribe((stored) => listener(show(stored))),
  };
}

/** Rows that say the same are one, if `isAlike` finds no other difference. */
export function createIsOne<Row extends SyncedRow>(isAlike: IsOne<Row>): IsOne<Row> {
  return (one, other) => {
    const key = contentKey(one);
    return key !== null && key === contentKey(other) && isAlike(one, other);
  };
}

/** The rows that people see: none that is deleted, and of several that are one the first. */
export function shownRows<Row extends SyncedRow>(
  rows: readonly Row[],
  isOne: IsOne<Row>,
): readonly Row[] {
  const alike = new Map<string, Row[]>();
  return rows.filter((row) => {
    const key = contentKey(row);
    if (row.gone || key === null) return !row.gone;
    const same = alike.get(key);
    if (!same) alike.set(key, [row]);
    else if (same.some((one) => isOne(one, row))) return false;
    else same.push(row);
    return true;
  });
}

/** What the workspace has heard of a row is nothing to see. */
const UNSEEN = new Set(['told', 'sent', 'sentAt', 'heard', 'isRefused', 'formerIds']);

export function rowsLookAs<Row extends SyncedRow>(one: readonly Row[], other: readonly Row[]) {
  return one.length === other.length && one.every((row, at) => looksAs(row, other[at]));
}

function looksAs<Row extends SyncedRow>(one: Row, other: Row | undefined): boolean {
  if (one === other || !other) return one === other;
  const keys = new Set([...Object.keys(one), ...Object.keys(other)]) as Set<keyof Row & string>;
  return [...keys].every((key) => UNSEEN.has(key) || one[key] === other[key]);
}
