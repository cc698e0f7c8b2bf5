/*
 * Collects the channels that the server adds, from the configuration's list and from bootstrap
 * parameters such as 'channel.gardens'. Both parsers and the merge end in takeChannels, which
 * holds the rules on ids, labels, duplicates and number, so a merged list keeps them too. Null
 * means that no channel was left.
 */
import { displayCopy } from '@/kernel/i18n/display-copy';
import { channelId, isGatedChannel, listedChannels } from './channel-gate';
import { readFlag } from './module-switches';

/** A channel that the server adds beside the built-in ones. */
export interface ExtraChannel {
  id: string;
  label: string;
}

const CHANNEL_PREFIX = 'channel.';
const CHANNEL_ID = /^[a-z][a-z0-9_-]{0,31}$/;
const LONGEST_LABEL = 16;
const MOST_CHANNELS = 8;

export function parseExtraChannels(body: unknown): ExtraChannel[] | null {
  // Only a flag that reads as off drops a channel; one that cannot be read keeps it.
  return takeChannels(listedChannels(body).filter(({ flag }) => readFlag(flag) !== false));
}

export function parseBootstrapChannels(
  params: Record<string, unknown> | null,
): ExtraChannel[] | null {
  const named = Object.entries(params ?? {}).filter(([key]) => key.startsWith(CHANNEL_PREFIX));
  return takeChannels(
    named.map(([key, label]) => ({ id: channelId(key.slice(CHANNEL_PREFIX.length)), label })),
  );
}

/** Of two channels with one id the earlier stays. */
export function mergeExtraChannels(...lists: (ExtraChannel[] | null)[]): ExtraChannel[] | null {
  return takeChannels(lists.flatMap((list) => list ?? []));
}

function takeChannels(offered: { id: string; label: unknown }[]): ExtraChannel[] | null {
  const taken = new Map<string, ExtraChannel>();
  for (const { id, label: text } of offered) {
    // Only accepted channels count toward the limit, so a refused one takes no place.
    if (taken.size === MOST_CHANNELS) break;
    const label = displayCopy(text, '', LONGEST_LABEL);
    if (!label || !CHANNEL_ID.test(id) || isGatedChannel(id) || taken.has(id)) continue;
    taken.set(id, { id, label });
  }
  return taken.size > 0 ? [...taken.values()] : null;
}
