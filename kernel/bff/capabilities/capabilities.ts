/*
 * Asks the platform for its capabilities, a page at a time or one by its id. Input is checked
 * before the request, and the answer then passes through a reader that accepts it whole or not at
 * all. Null covers refused input as well as a failed call, so a caller can't tell the two apart.
 */
import { ask } from '@/kernel/net/ask';
import { valueOr } from '@/kernel/net/result';
import { asId, asNumber } from '@/kernel/net/values';
import {
  type CapabilityItem,
  type CapabilityPage,
  isCursor,
  MOST_CAPABILITIES,
  readCapabilityPage,
  readSingleCapability,
} from './capability-page';

export const CAPABILITIES_PATH = '/api/v1/mobile/capabilities';

const RISKS = ['safe', 'sensitive', 'dangerous'] as const;
const STATES = ['available', 'degraded', 'unavailable'] as const;
const CAPABILITY_ID = /^[A-Za-z0-9][A-Za-z0-9._:-]{0,127}$/;

export interface CapabilityQuery {
  /** The `nextCursor` of the page before. */
  cursor?: string;
  limit?: number;
  risk?: (typeof RISKS)[number];
  availabilityStatus?: (typeof STATES)[number];
}

/** One page of what the platform can do. Null when there is none, or when the query makes no sense. */
export async function fetchCapabilities(
  query: CapabilityQuery = {},
): Promise<CapabilityPage | null> {
  const { limit, risk, availabilityStatus } = query;
  // `isCursor` refuses an empty text, so without this step a first page asked for with '' would
  // come back as null.
  const cursor = query.cursor || undefined;
  // A limit of 2.5 or 101 makes the query unsound; it is neither rounded nor cut to 100.
  const rules = { min: 1, max: MOST_CAPABILITIES, whole: true };
  const isSound =
    (cursor == null || isCursor(cursor)) &&
    (limit == null || asNumber(limit, rules) !== null) &&
    (risk == null || RISKS.includes(risk)) &&
    (availabilityStatus == null || STATES.includes(availabilityStatus));
  if (!isSound) return null;
  const search = { cursor, limit, risk, availability_status: availabilityStatus };
  return valueOr(null)(await ask({ path: CAPABILITIES_PATH, query: search }, readCapabilityPage));
}

/** For a page about a single one. @public */
export async function fetchCapability(id: string): Promise<CapabilityItem | null> {
  const known = asId(id, { pattern: CAPABILITY_ID });
  // The id must come back from `asId` unchanged, so that the id in the path is exactly the one
  // that was checked.
  if (known === null || known !== id) return null;
  const path = `${CAPABILITIES_PATH}/${encodeURIComponent(id)}`;
  return valueOr(null)(await ask(path, readSingleCapability));
}
