import { ask } from '@/kernel/net/ask';
import { createSharedList } from '@/kernel/session/shared-list';
import { asChannelId, DISCOVER_CHANNELS, isDiscoverChannel } from './discover-ids';
import {
  DISCOVER_ITEMS_MAX,
  type DiscoverItem,
  mapItems,
  readStoredItems,
  unwrapRows,
} from './feed-item';

export const DISCOVER_FEED_PATH = '/api/v1/mobile/discover/feed';

type Items = readonly DiscoverItem[];

interface FeedOptions {
  /** Asks the server although the list at hand is still fresh: a pull, a retry, something just published. */
  forceRefresh?: boolean;
}

const TIMEOUT_MS = 8000;

/** What people have published, by channel. */
export const discoverFeeds = createSharedList<DiscoverItem>({
  key: 'orvanta:feed_snapshot',
  first: DISCOVER_CHANNELS,
  freshMs: 45_000,
  parse: readStoredItems,
  read(channel) {
    const query = { channel, limit: DISCOVER_ITEMS_MAX };
    const call = { path: DISCOVER_FEED_PATH, query, timeoutMs: TIMEOUT_MS };
    return ask(call, (body) => mapItems(unwrapRows(body)));
  },
});

/** For the built-in channels alone. */
export async function fetchDiscoverFeed(
  channel = 'recommend',
  options?: FeedOptions,
): Promise<Items | null> {
  return isDiscoverChannel(channel) ? fetchDiscoverFeedById(channel, options) : null;
}

/** Never fails: without an answer it is the list that was there before, however old; null when there is none. */
export async function fetchDiscoverFeedById(
  channelId: string,
  { forceRefresh = false }: FeedOptions = {},
): Promise<Items | null> {
  if (asChannelId(channelId) !== channelId) return null;
  await discoverFeeds.load(channelId, { force: forceRefresh });
  return discoverFeeds.get(channelId);
}

/** What is at hand, of any age, for a screen's first frame. */
export const getCachedDiscoverFeed = discoverFeeds.get;
