import type { SearchRow } from '@/kernel/apps/search-row';
import type { Publication } from '@/kernel/bff/publications/publication';
import type { SearchHit } from '@/kernel/search/hits/catalog-hits';
import type { ContentHits } from '@/kernel/search/hits/content-hits';
import { normalizeSearchQuery } from '@/kernel/search/hits/search-query';
import type { HitPort } from '@/kernel/search/hits/use-hit-lane';
import { filterSearchCatalog, otherTabWithHits, type SearchCatalog } from './filter-rows';

/** What the servers have found. */
export interface SearchLanes {
  apps: HitPort<SearchHit>;
  works: ContentHits;
  mine: HitPort<Publication>;
}

interface ListsInput extends SearchCatalog {
  /** What a guest sees in place of favourites. */
  samples: readonly SearchRow[];
}

/** What the device knows for the words, or without any. */
export function shownLists({ samples, ...catalog }: ListsInput) {
  const { query, tab, favorites } = catalog;
  const found = filterSearchCatalog(catalog);
  const isIdle = query.trim() === '';
  const stands = isIdle && tab === 'favorite' && found.bucket.length === 0;
  const elsewhere = found.bucket.length > 0 ? null : otherTabWithHits(favorites, query, tab);
  return {
    ...found,
    // The term itself is left out: it would tell nothing new.
    history: found.history.filter((term) => term !== query.trim()),
    bucket: stands ? samples : found.bucket,
    elsewhere,
  };
}

export type ShownLists = ReturnType<typeof shownLists>;

/** Each work once: the user's own ones stand in a lane of theirs, and apps in that of the catalog. */
export function worksOfNoOtherLane({ apps, works, mine }: SearchLanes): ContentHits {
  const own = new Set(mine.hits.map(({ contentId }) => contentId));
  const listed = new Set(apps.hits.map(({ appId }) => appId));
  const isAlone = ({ id, appId }: { id: string; appId?: string }) =>
    !own.has(id) && !(appId && listed.has(appId));
  return { ...works, hits: works.hits.filter(isAlone), all: works.all.filter(isAlone) };
}

/** Nothing anywhere. "unread": a lane could not be asked, so that there may be something all the same. */
export function findsNothing(
  query: string,
  lanes: SearchLanes,
  lists: ShownLists,
): 'none' | 'unread' | null {
  const ports = [lanes.apps, lanes.works, lanes.mine];
  if (ports.some(({ hits, loading }) => loading || hits.length > 0)) return null;
  // What the user has hidden can be had back.
  if (lanes.works.all.length > 0 || lists.elsewhere) return null;
  const { history, trending, bucket, recommend } = lists;
  if ([history, trending, bucket, recommend].some(({ length }) => length > 0)) return null;
  // A term that is too long is not sent to any server.
  const isAsked = normalizeSearchQuery(query) !== null;
  return isAsked && ports.some(({ answered }) => answered === null) ? 'unread' : 'none';
}
