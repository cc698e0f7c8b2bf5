import { cutText } from '@/kernel/i18n/cut-text';

// One value of unknown type, from a server or from the device, read as what it should be. Null for none, always.

export type JsonRecord = Record<string, unknown>;

export interface TextRules {
  /** A longer text counts as none. */
  max?: number;
  /** Cuts a longer text to its limit instead. */
  cut?: boolean;
  pattern?: RegExp;
}

export interface NumberRules {
  min?: number;
  max?: number;
  whole?: boolean;
  /** Takes "12.5" for a number, as some services send it. */
  fromText?: boolean;
}

export interface IdRules {
  pattern?: RegExp;
  /** Takes a whole number for an id, as some services send it. */
  fromNumber?: boolean;
}

const ID = /^[A-Za-z0-9._:-]{1,128}$/;
/** With bounds: a phone's `Date.parse` takes the 45th of a 13th month for a day of the year after. */
const ISO_TIME =
  /^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])(T([01]\d|2[0-4])(:[0-5]\d){1,2}(\.\d+)?(Z|[+-][01]\d:?[0-5]\d)?)?$/;
const LONGEST_TIME = 64;
const LAST_TIME_MS = 8_640_000_000_000_000;
/** A smaller number counts seconds. */
const LEAST_MS = 1_000_000_000_000;

export function isRecord(value: unknown): value is JsonRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Whether the record has one of the keys, whatever stands there. */
export function hasAnyKey(record: JsonRecord, keys: readonly string[]): boolean {
  return keys.some((key) => Object.hasOwn(record, key));
}

/** Trimmed, and never blank. */
export function asText(value: unknown, rules: TextRules = {}): string | null {
  const { max = Number.POSITIVE_INFINITY, cut, pattern } = rules;
  const trimmed = typeof value === 'string' ? value.trim() : '';
  const text = cut ? cutText(trimmed, max) : trimmed;
  if (text === '' || text.length > max) return null;
  return pattern && !pattern.test(text) ? null : text;
}

/** For a field whose wrong value spoils the whole record: undefined for one that is no text, or too long. */
export function asTextOrWrong(value: unknown, max: number): string | null | undefined {
  if (value === undefined || value === null) return null;
  if (typeof value !== 'string' || value.length > max) return undefined;
  return asText(value);
}

/** In lower case, for a word that is compared. */
export function asWord(value: unknown): string | null {
  return asText(value)?.toLowerCase() ?? null;
}

export function asOneOf<const Word extends string>(
  value: unknown,
  words: readonly Word[],
): Word | null {
  const text = asText(value);
  return words.find((word) => word === text) ?? null;
}

export function asId(value: unknown, { pattern = ID, fromNumber }: IdRules = {}): string | null {
  const number = fromNumber ? asNumber(value, { min: 0, whole: true }) : null;
  return asText(number?.toString() ?? value, { pattern });
}

export function asNumber(value: unknown, rules: NumberRules = {}): number | null {
  const { min = Number.NEGATIVE_INFINITY, max = Number.POSITIVE_INFINITY, whole, fromText } = rules;
  const number = fromText && asText(value) !== null ? Number(value) : value;
  if (typeof number !== 'number' || !Number.isFinite(number)) return null;
  if (whole && !Number.isSafeInteger(number)) return null;
  return number >= min && number <= max ? number : null;
}

/** An ISO 8601 text or a number, of seconds or milliseconds, in milliseconds. */
export function asTime(value: unknown): number | null {
  const text = asText(value, { max: LONGEST_TIME, pattern: ISO_TIME });
  if (text !== null) return asNumber(Date.parse(text));
  const time = asNumber(value, { min: 1, max: LAST_TIME_MS });
  return time !== null && time < LEAST_MS ? time * 1000 : time;
}

/** The same as ISO 8601 text; one that came as text stays as it came. */
export function asIsoTime(value: unknown): string | null {
  const time = asTime(value);
  return time === null ? null : (asText(value) ?? new Date(time).toISOString());
}
