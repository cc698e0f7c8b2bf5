import { ask } from '@/kernel/net/ask';
import { parseJson } from '@/kernel/net/parse-json';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { getKv, setKv } from '@/kernel/storage/kv-store';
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
const FRESH_MS = 45_000;
/** The feed is the same for every account. */
const SNAPSHOT = 'orvanta:feed_snapshot:';

/** The last good list of each channel. */
const feeds = new Map<string, { items: Items; at: number }>();
const restored = new Map<string, Promise<void>>();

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
  restoreAll();
  const held = feeds.get(channelId);
  if (!forceRefresh && held && Date.now() - held.at < FRESH_MS) return held.items;
  return readShared(channelId, forceRefresh);
}

/** What is at hand, of any age, for a screen's first frame. */
export function getCachedDiscoverFeed(channelId: string): Items | null {
  restoreAll();
  return feeds.get(channelId)?.items ?? null;
}

/** The same, once it is known what the last run of the app has left. Asks no server. */
export async function loadKeptDiscoverFeed(channelId: string): Promise<Items | null> {
  if (asChannelId(channelId) !== channelId) return null;
  restoreAll();
  await restore(channelId);
  return getCachedDiscoverFeed(channelId);
}

const readShared = createKeyedSingleFlight(async (channel: string): Promise<Items | null> => {
  const query = { channel, limit: DISCOVER_ITEMS_MAX };
  const call = { path: DISCOVER_FEED_PATH, query, timeoutMs: TIMEOUT_MS };
  const answer = await ask(call, (body) => mapItems(unwrapRows(body)));
  // An empty list may be a fault of the server's: it replaces nothing, and is asked for again at once.
  if (!answer.ok || answer.value.length === 0) return loadKeptDiscoverFeed(channel);
  feeds.set(channel, { items: answer.value, at: Date.now() });
  void setKv(SNAPSHOT + channel, JSON.stringify(answer.value));
  return answer.value;
});

const restoreAll = createOnce((): void => {
  for (const channel of DISCOVER_CHANNELS) void restore(channel);
});

function restore(channel: string): Promise<void> {
  const running = restored.get(channel) ?? readSnapshot(channel);
  restored.set(channel, running);
  return running;
}

async function readSnapshot(channel: string): Promise<void> {
  const items = readStoredItems(parseJson(await getKv(SNAPSHOT + channel)));
  // What has come meanwhile is newer. A list of the last run shows at once, but is never fresh.
  if (items.length > 0 && !feeds.has(channel)) feeds.set(channel, { items, at: 0 });
}
