/*
 * Gathers the items for the side cards from a chain of sources, either out of the caches or by
 * requests. Both ways walk their chain in order and stop at the first source with a usable row, so
 * items of two sources are not mixed. This rests on `readItems` giving null instead of an empty
 * list, because `??` passes over null only.
 */
import { fetchDiscoverFeed, getCachedDiscoverFeed } from '@/kernel/bff/discover/feed';
import {
  getCachedChannelRecommendations,
  getChannelRecommendations,
  getSectionRecommendations,
} from '@/kernel/bff/recommendations/recommendations';
import { recommendationFacts } from '@/kernel/explore/cards/build-card';
import { listOf, textOf, withoutNone } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';

/** Something worth knowing. */
export interface SideItem {
  id: string;
  title: string;
  detail?: string;
  meta?: string;
  hot?: string;
  author?: string;
  /** What kind of work it is, where that is known. */
  type?: string;
  appId?: string;
  /** The page of an app. */
  cdnUrl?: string;
}

const CHANNEL = 'insights';
const MOST = 6;

/** Asks no server. */
export function cachedSideItems(): SideItem[] | null {
  return (
    readItems(getCachedChannelRecommendations(CHANNEL)) ??
    readItems(getCachedDiscoverFeed(CHANNEL)) ??
    readItems(getCachedDiscoverFeed('recommend'))
  );
}

/** Never fails. */
export async function loadSideItems(forceRefresh: boolean): Promise<readonly SideItem[]> {
  const options = { limit: MOST, forceRefresh };
  // One after another: a later source is asked only when the earlier ones gave nothing usable.
  return (
    readItems(await getChannelRecommendations(CHANNEL, options)) ??
    readItems(await getSectionRecommendations('home_feed', options)) ??
    readItems(await fetchDiscoverFeed(CHANNEL, { forceRefresh })) ??
    readItems(await fetchDiscoverFeed('recommend')) ??
    []
  );
}

function readItems(rows: readonly object[] | null): SideItem[] | null {
  const items = listOf(rows, [], readItem);
  return items?.length ? items : null;
}

/**
 * Null for a row without an id or a title, as a card needs both. App id and page come from
 * `recommendationFacts`, which is given the `insights` channel whichever source the row came from.
 */
function readItem(row: unknown): SideItem | null {
  const id = textOf(row, 'id');
  const title = textOf(row, 'title');
  if (!isRecord(row) || !id || !title) return null;
  const { appId, cdnUrl } = recommendationFacts(row, id, CHANNEL);
  return withoutNone({
    id,
    title,
    detail: textOf(row, ['detail', 'subtitle']),
    meta: textOf(row, 'meta'),
    hot: textOf(row, 'hot'),
    author: textOf(row, 'author'),
    type: textOf(row, 'kind'),
    appId,
    cdnUrl,
  });
}
