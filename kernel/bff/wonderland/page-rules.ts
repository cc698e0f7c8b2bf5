import { rejectText } from '@/kernel/i18n/display-copy';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { fieldOf, firstOf, listOf } from '@/kernel/net/fields';
import { asNumber, asText, hasAnyKey, isRecord, type JsonRecord } from '@/kernel/net/values';

/** Words that must not occur in any key: pages of the community never contain anything about money. */
const PAYMENT_KEY = /wallet|payment|checkout|ledger|token|gas|txid|iap|price|sku|credits|billing/i;

const MOST_ROWS = 20;

interface PageRules<Row extends object> {
  /** Where the list may be. The first of these keys that holds a list is used. */
  lists: readonly string[];
  /** A page with one of these is none. */
  refused?: readonly string[];
  read: (row: JsonRecord) => Row | null;
  unique: keyof Row;
}

interface WonderPage<Row> {
  rows: Row[];
  /** ISO 8601, or null when the server doesn't say. */
  fetchedAt: string | null;
}

/** Null for a page that breaks a rule, however good some of its rows are. */
export function readPage<Row extends object>(
  body: unknown,
  { lists, refused = [], read, unique }: PageRules<Row>,
): WonderPage<Row> | null {
  const page = parseMobileEnvelope(body);
  if (!isRecord(page) || hasPaymentField(page) || hasAnyKey(page, refused)) return null;
  const list = fieldOf(page, lists, (value) => (Array.isArray(value) ? value : null));
  if (!list || list.length > MOST_ROWS) return null;
  // Counted as it came: the rows that are dropped below are part of it.
  if ('count' in page && wholeNumber(page.count) !== list.length) return null;
  const rows = listOf(list, [], (row) => (isClean(row) ? read(row) : null), { unique });
  const fetchedAt = fetchTimeOf(page);
  return rows?.length && fetchedAt !== undefined ? { rows, fetchedAt } : null;
}

/** As `textOf`, but only what may be shown. */
export function shownTextOf(
  record: unknown,
  keys: string | readonly string[],
  max: number,
): string | null {
  return fieldOf(record, keys, (value) => rejectText(value, max));
}

export function wholeNumber(value: unknown): number | null {
  return asNumber(value, { min: 0, whole: true, fromText: true });
}

function isClean(row: unknown): row is JsonRecord {
  return (
    isRecord(row) &&
    !hasPaymentField(row) &&
    row.isSeedFixture !== true &&
    row.is_seed_fixture !== true
  );
}

function hasPaymentField(record: JsonRecord): boolean {
  return Object.keys(record).some((key) => PAYMENT_KEY.test(key));
}

/** Undefined for what is no time: a number is none here. */
function fetchTimeOf(page: JsonRecord): string | null | undefined {
  const value = firstOf(page, ['fetched_at', 'fetchedAt']);
  if (value === null) return null;
  const time = Date.parse(asText(value) ?? '');
  return Number.isNaN(time) ? undefined : new Date(time).toISOString();
}
