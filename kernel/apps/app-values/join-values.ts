import { isRecord, type JsonRecord } from '@/kernel/net/values';

/**
 * What one device has made of a value, joined with what the account holds by now. "before" is what the device made it
 * of; without it, the account has never been seen here. Lists of rows are joined row by row, wherever they stand. Of
 * anything else two versions can't be mixed: the device's wins.
 */
export function joinValues(account: unknown, before: unknown, own: unknown): unknown {
  if (areRows(account) && areRows(own))
    return joinRows(account, areRows(before) ? before : [], own);
  if (isRecord(account) && isRecord(own)) {
    return joinRecords(account, isRecord(before) ? before : {}, own);
  }
  return own;
}

/** Whether the value contains every change that leads from "first" to "later". Then the value was made from "later". */
export function goesOnFrom(later: unknown, first: unknown, value: unknown): boolean {
  const [now, was, found] = [partsOf(later), partsOf(first), partsOf(value)];
  const added = [...now].filter((part) => !was.has(part));
  const removed = [...was].filter((part) => !now.has(part));
  return (
    added.length + removed.length > 0 &&
    added.every((part) => found.has(part)) &&
    !removed.some((part) => found.has(part))
  );
}

/** Each row and each other value, with its place. */
function partsOf(value: unknown, place = ''): Set<string> {
  if (areRows(value)) return new Set(value.map((row) => `${place} ${JSON.stringify(row)}`));
  if (!isRecord(value)) return new Set([`${place} ${JSON.stringify(value)}`]);
  return new Set(
    Object.keys(value).flatMap((name) => [...partsOf(value[name], `${place}.${name}`)]),
  );
}

function joinRecords(account: JsonRecord, before: JsonRecord, own: JsonRecord): JsonRecord {
  const joined = { ...own };
  for (const [name, value] of Object.entries(account)) {
    if (name in own) joined[name] = joinValues(value, before[name], own[name]);
    else if (!(name in before)) joined[name] = value;
  }
  // In this state, `entity` names the list that was changed last, and `items` repeats that list. After joining it may
  // name another list, so `items` is set again.
  const { entity, entities } = joined;
  if (typeof entity === 'string') {
    joined.items = isRecord(entities) && entity in entities ? entities[entity] : own.items;
  }
  return joined;
}

function joinRows(account: unknown[], before: unknown[], own: unknown[]): unknown[] {
  const [theirs, was, ours] = [byKey(account), byKey(before), byKey(own)];
  const joined: [key: string, row: unknown][] = [];
  for (const [key, row] of ours) {
    const isChanged = !isSame(row, was.get(key));
    if (!theirs.has(key)) {
      // Another device has deleted this row. It is kept only if it was changed on this device since.
      if (isChanged) joined.push([key, row]);
    } else {
      const other = theirs.get(key);
      joined.push([key, isChanged ? joinValues(other, was.get(key), row) : other]);
    }
  }
  // Rows that other devices have added keep the place that they have there.
  let place = 0;
  for (const [key, row] of theirs) {
    if (ours.has(key)) place = joined.findIndex(([known]) => known === key) + 1;
    else if (!was.has(key)) joined.splice(place++, 0, [key, row]);
  }
  return joined.map(([, row]) => row);
}

/**
 * Whether a list can be joined row by row: it holds records or texts, and no two are the same. In any other list the
 * position of an entry has a meaning.
 */
function areRows(value: unknown): value is unknown[] {
  return (
    Array.isArray(value) &&
    value.every((row) => isRecord(row) || typeof row === 'string') &&
    byKey(value).size === value.length
  );
}

function byKey(rows: unknown[]): Map<string, unknown> {
  return new Map(rows.map((row) => [keyOf(row), row]));
}

function keyOf(row: unknown): string {
  return isRecord(row) && row.id != null ? `id ${row.id}` : JSON.stringify(row);
}

function isSame(one: unknown, other: unknown): boolean {
  return JSON.stringify(one) === JSON.stringify(other);
}
