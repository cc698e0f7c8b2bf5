import { safeUriOrNull } from './safe-uri';
import {
  asId,
  asIsoTime,
  asNumber,
  asOneOf,
  asText,
  asTime,
  type IdRules,
  isRecord,
  type JsonRecord,
  type NumberRules,
  type TextRules,
} from './values';

// The fields of a record from a server. Each reader takes anything for the record, gives null for "none", and takes
// several keys where servers write a name in several ways: the first whose value keeps the rules counts.

type Keys = string | readonly string[];

interface ListRules<Row> {
  max?: number;
  /** The field by which rows must differ: of two with the same value the first stays. */
  unique?: keyof Row;
}

/** For what no reader below reads: `fieldOf(row, ['title', 'name'], rejectText)`. */
export function fieldOf<T>(
  record: unknown,
  keys: Keys,
  read: (value: unknown) => T | null,
): T | null {
  if (!isRecord(record)) return null;
  for (const key of typeof keys === 'string' ? [keys] : keys) {
    const value = read(record[key]);
    if (value !== null) return value;
  }
  return null;
}

/**
 * The value under the first key that holds anything, right or wrong: for fields whose wrong value must not be skipped.
 */
export function firstOf(record: unknown, keys: Keys): unknown {
  return fieldOf(record, keys, (value) => value ?? null);
}

export function textOf(record: unknown, keys: Keys, rules?: TextRules): string | null {
  return fieldOf(record, keys, (value) => asText(value, rules));
}

export function idOf(record: unknown, keys: Keys, rules?: IdRules): string | null {
  return fieldOf(record, keys, (value) => asId(value, rules));
}

export function oneOf<const Word extends string>(
  record: unknown,
  keys: Keys,
  words: readonly Word[],
): Word | null {
  return fieldOf(record, keys, (value) => asOneOf(value, words));
}

export function numberOf(record: unknown, keys: Keys, rules?: NumberRules): number | null {
  return fieldOf(record, keys, (value) => asNumber(value, rules));
}

/** Only an exact true is one. */
export function flagOf(record: unknown, keys: Keys): boolean {
  return fieldOf(record, keys, (value) => value === true || null) === true;
}

/** In milliseconds. */
export function timeOf(record: unknown, keys: Keys): number | null {
  return fieldOf(record, keys, asTime);
}

export function isoTimeOf(record: unknown, keys: Keys): string | null {
  return fieldOf(record, keys, asIsoTime);
}

/** The address of a picture, a file or a page that is safe to load. */
export function addressOf(record: unknown, keys: Keys): string | null {
  return fieldOf(record, keys, (value) => safeUriOrNull(value));
}

export function recordOf(record: unknown, keys: Keys): JsonRecord | null {
  return fieldOf(record, keys, (value) => (isRecord(value) ? value : null));
}

/** The rows that can be read, of the list there or of one that comes bare; null when there is no list. */
export function listOf<Row extends object | string>(
  source: unknown,
  keys: Keys,
  read: (row: unknown, index: number) => Row | null,
  { max = Number.POSITIVE_INFINITY, unique }: ListRules<Row> = {},
): Row[] | null {
  const asList = (value: unknown): unknown[] | null => (Array.isArray(value) ? value : null);
  const rows = asList(source) ?? fieldOf(source, keys, asList);
  if (!rows) return null;
  const kept: Row[] = [];
  for (const [index, value] of rows.entries()) {
    if (kept.length >= max) break;
    const row = read(value, index);
    if (row === null) continue;
    const isKnown = unique && kept.some((other) => other[unique] === row[unique]);
    if (!isKnown) kept.push(row);
  }
  return kept;
}

type Optional<T> = {
  [Key in keyof T]-?: null extends T[Key] ? Key : undefined extends T[Key] ? Key : never;
}[keyof T];

type Held<T> = Omit<T, Optional<T>> & { [Key in Optional<T>]?: NonNullable<T[Key]> };

/** Leaves out the fields without a value: an optional field is absent, never null. */
export function withoutNone<T extends object>(record: T): Held<T> {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as Held<T>;
}
