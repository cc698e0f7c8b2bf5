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
type DiscoverChannel = (typeof DISCOVER_CHANNELS)[number];

const CHANNEL_ID = /^[a-z][a-z0-9_-]{0,31}$/;

export function isDiscoverChannel(value: unknown): value is DiscoverChannel {
  return (DISCOVER_CHANNELS as readonly unknown[]).includes(value);
}

/** The id of any channel, also of one that the server has added. */
export function asChannelId(value: unknown): string | null {
  return asText(value, { pattern: CHANNEL_ID });
}

/** The id of a published piece. */
export const asContentId = (value: unknown): string | null => asId(value);
