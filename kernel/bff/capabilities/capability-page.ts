import { isFailure } from '@/kernel/net/envelope';
import { asNumber, isRecord, type JsonRecord } from '@/kernel/net/values';

/** Something that the platform can do, such as an agent. Whoever shows one reads the fields that it needs. */
export interface CapabilityItem {
  envelope: unknown;
}

export interface CapabilityPage {
  items: CapabilityItem[];
  count: number;
  /** Null when this is the last page; absent when the server did not say. */
  nextCursor?: string | null;
  fetchedAt?: string;
}

export const MOST_CAPABILITIES = 100;
const LONGEST_CURSOR = 256;
// biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for.
const CONTROL = /[\u0000-\u001f\u007f]/;
/** Words in an answer by which the server says that its list isn't working. */
const OUT_OF_ORDER =
  /^capability_registry_(upstream_unconfigured|unconfigured|http_not_wired|upstream_unavailable|upstream_invalid_response)$/;

/** Null unless the whole page keeps the rules: half a registry would look like all of it. */
export function readCapabilityPage(body: unknown): CapabilityPage | null {
  const payload = payloadOf(body);
  if (!payload || !Array.isArray(payload.items)) return null;
  const { items: rows, next_cursor: cursor, fetched_at: fetchedAt } = payload;
  const items = rows.flatMap((row) => readCapability(row) ?? []);
  const isWhole = rows.length <= MOST_CAPABILITIES && items.length === rows.length;
  if (!isWhole || asNumber(payload.count) !== rows.length) return null;
  if (cursor != null && (!isCursor(cursor) || rows.length === 0)) return null;
  if (fetchedAt !== undefined && (typeof fetchedAt !== 'string' || fetchedAt === '')) return null;
  return {
    items,
    count: rows.length,
    ...(cursor !== undefined && { nextCursor: cursor }),
    ...(fetchedAt !== undefined && { fetchedAt }),
  };
}

export function readSingleCapability(body: unknown): CapabilityItem | null {
  return readCapability(payloadOf(body));
}

export function isCursor(value: unknown): value is string {
  const isText = typeof value === 'string' && value !== '';
  return isText && value.length <= LONGEST_CURSOR && !CONTROL.test(value);
}

function readCapability(row: unknown): CapabilityItem | null {
  return isRecord(row) && 'envelope' in row && !isRefusal(row) ? { envelope: row.envelope } : null;
}

function payloadOf(body: unknown): JsonRecord | null {
  if (!isRecord(body) || isRefusal(body)) return null;
  if (!('data' in body)) return Array.isArray(body.items) || 'envelope' in body ? body : null;
  if ('ok' in body && body.ok !== true) return null;
  return isRecord(body.data) && !isRefusal(body.data) ? body.data : null;
}

function isRefusal(record: JsonRecord): boolean {
  const { code, error = null } = record;
  const isOut = typeof code === 'string' && OUT_OF_ORDER.test(code.toLowerCase());
  return isFailure(record) || error !== null || isOut;
}
