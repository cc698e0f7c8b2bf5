import { asId, asText } from '@/kernel/net/values';

/** The channels that are always there; the server may switch on more. The first is the usual one. */
export const DISCOVER_CHANNELS = [
  'recommend',
  'apps',
  'music',
  'theater',
  'agents',
  'insights',
  'creative',
] as const;
export type DiscoverChannel = (typeof DISCOVER_CHANNELS)[number];

const CHANNEL_ID = /^[a-z][a-z0-9_-]{0,31}$/;
const USUAL_LIMIT = 256;

export function isDiscoverChannel(value: unknown): value is DiscoverChannel {
  return (DISCOVER_CHANNELS as readonly unknown[]).includes(value);
}

/** The id of any channel, also of one that the server has added. */
export function asChannelId(value: unknown): string | null {
  return asText(value, { pattern: CHANNEL_ID });
}

/** The id of a published piece. */
export const asContentId = (value: unknown): string | null => asId(value);

/** The trimmed id. A limit that is none, such as 0, lets any length pass. */
export function rejectId(value: unknown, limit = USUAL_LIMIT): string | null {
  return asText(value, { max: Number.isFinite(limit) && limit > 0 ? limit : undefined });
}

export function isEmptyId(value: unknown, limit?: number): boolean {
  return rejectId(value, limit) === null;
}

export function trimId(value: unknown, limit?: number): string {
  return rejectId(value, limit) ?? '';
}

/** Null when there is no id among them. */
export function rejectIds(values: readonly unknown[]): string[] | null {
  const ids = values.map((value) => rejectId(value)).filter((id) => id !== null);
  return ids.length > 0 ? ids : null;
}

export function pickId(...values: readonly unknown[]): string | null {
  return rejectIds(values)?.[0] ?? null;
}
