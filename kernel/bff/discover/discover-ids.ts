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

/**
 * The trimmed id, or null if it is empty or too long. With a limit of 0, or any other that makes no sense, every length
 * is fine.
 */
export function rejectId(value: unknown, limit = USUAL_LIMIT): string | null {
  return asText(value, { max: Number.isFinite(limit) && limit > 0 ? limit : undefined });
}

/** For ids from outside. @public */
export function isEmptyId(value: unknown, limit?: number): boolean {
  return rejectId(value, limit) === null;
}

/** For ids from outside. @public */
export function trimId(value: unknown, limit?: number): string {
  return rejectId(value, limit) ?? '';
}

/** Null when there is no id among them. */
export function rejectIds(values: readonly unknown[]): string[] | null {
  const ids = values.map((value) => rejectId(value)).filter((id) => id !== null);
  return ids.length > 0 ? ids : null;
}

/** For records that name their id in several fields. @public */
export function pickId(...values: readonly unknown[]): string | null {
  return rejectIds(values)?.[0] ?? null;
}
