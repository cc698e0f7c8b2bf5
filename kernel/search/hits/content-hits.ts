import { loadApps } from '@/kernel/apps/catalog/catalog-lists';
import { discoverFeeds, fetchDiscoverFeedById } from '@/kernel/bff/discover/feed';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import {
  appOfItem,
  pageOfItem,
  type RecommendationItem,
} from '@/kernel/bff/recommendations/recommendation-item';
import {
  getChannelRecommendations,
  recommendedChannels,
} from '@/kernel/bff/recommendations/recommendations';
import { syncPublishLedger } from '@/kernel/creation/publish/publish-ledger';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { withoutHidden } from '@/kernel/explore/kept/without-hidden';
import { keptChannel } from '@/kernel/explore/screen/kept-channel';
import { addressOf, textOf, withoutNone } from '@/kernel/net/fields';
import { soon } from '@/kernel/signals/soon';
import { bestFirst, scoreOf } from './score';
import { normalizeSearchQuery } from './search-query';
import { type HitPort, useHitLane } from './use-hit-lane';

/** A published work, as the feed tells of it. */
export type ContentHit = DiscoverItem;

export interface ContentHits extends HitPort<ContentHit> {
  /** With those that the user has hidden, which can be put back. */
  all: readonly ContentHit[];
}

const CHANNELS = ['recommend', 'creative'];
const RECOMMENDED = 10;
const MOST_HITS = 24;
const PATIENCE_MS = 1500;

/** Searches the lists that the device has, or soon has, of the channels. Null when there is none of them. */
export async function fetchContentHits(text: string): Promise<readonly ContentHit[] | null> {
  const term = normalizeSearchQuery(text);
  if (term === null) return [];
  const kept = await keptChannel.load();
  const channels = [...new Set([...CHANNELS, ...(kept ? [kept] : [])])];
  const lists = await Promise.all(channels.map(readChannel));
  if (lists.every((list) => list === null)) return null;

  const taken = new Set<string>();
  const found = lists
    .flatMap((list) => list ?? [])
    .flatMap((row) => {
      const { id, title, detail = '', meta = '', appId } = row;
      // An app may stand in several lists, each time under another id.
      const names = [id, ...(appId ? [`app ${appId}`] : [])];
      const score = scoreOf(term, title, `${detail} ${meta}`);
      if (score === 0 || names.some((name) => taken.has(name))) return [];
      for (const name of names) taken.add(name);
      return { row, score };
    });
  return bestFirst(found, MOST_HITS);
}

export function useContentHits(query: string, round?: number): ContentHits {
  const port = useHitLane(query, askLast, round);
  const hidden = useHiddenDiscoverIds();
  return {
    ...port,
    all: port.hits,
    hits: withoutHidden(port.hits, hidden),
    loading: port.loading || (hidden === null && port.hits.length > 0),
  };
}

/**
 * Waits for the apps and the user's own works, which stand above. If they came later, they would push these hits down.
 */
async function askLast(term: string): Promise<readonly ContentHit[] | null> {
  const above = Promise.all([loadApps('featured', term, false), syncPublishLedger()]);
  const [hits] = await Promise.all([fetchContentHits(term), soon(above, PATIENCE_MS)]);
  return hits;
}

/**
 * The works of a channel. Stored lists are used however old they are. Recommendations are only requested if there is no
 * feed.
 */
async function readChannel(channel: string): Promise<readonly ContentHit[] | null> {
  const feed = (await discoverFeeds.restore(channel)) ?? (await fetchDiscoverFeedById(channel));
  const known = await recommendedChannels.restore(channel);
  const picks =
    known ?? (feed ? [] : await getChannelRecommendations(channel, { limit: RECOMMENDED }));
  const rows = [...(feed ?? []), ...picks.map(readPick).filter((row) => row !== null)];
  return feed || rows.length > 0 ? rows : null;
}

function readPick(item: RecommendationItem): ContentHit | null {
  const id = textOf(item, 'id');
  const title = textOf(item, 'title');
  if (!id || !title) return null;
  return withoutNone({
    id,
    title,
    detail: textOf(item, ['detail', 'subtitle']),
    meta: textOf(item, 'meta'),
    hot: textOf(item, 'hot'),
    cover: addressOf(item, 'cover'),
    kind: textOf(item, 'kind'),
    appId: appOfItem(item),
    cdnUrl: pageOfItem(item),
  });
}
