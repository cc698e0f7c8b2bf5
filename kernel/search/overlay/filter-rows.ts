/*
 * Filters what is already in memory by the words in the field: history, trending terms, the apps
 * of the tab in front and the recommendations. When that tab has nothing, another one that has can
 * be suggested. It is all computed from the arguments, without state or requests.
 */
import { rowsInTab, type SearchRow } from '@/kernel/apps/search-row';
import type { TrendingTerm } from '@/kernel/search/samples';
import { SEARCH_BUCKET_ORDER, type SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { matchesWords } from '@/kernel/surfaces/search/match-words';

type Rows = readonly SearchRow[];

export interface SearchCatalog {
  query: string;
  history: readonly string[];
  /** The apps of all three tabs. */
  favorites: Rows;
  trending: readonly TrendingTerm[];
  recommend: Rows;
  tab: SearchBucket;
}

/** What the device itself knows, as far as it holds the words. */
export function filterSearchCatalog(catalog: SearchCatalog) {
  const { query, history, favorites, trending, recommend, tab } = catalog;
  // Keyed by app id, since a recommendation may have another row id than the same app in the tabs.
  // Its star is taken from here, and is false for an app that is in none of them.
  const stars = new Map(favorites.map(({ appId, starred }) => [appId, starred]));
  return {
    history: history.filter((term) => matchesWords(query, term)),
    trending: trending.filter(({ title, area }) => matchesWords(query, title, area)),
    bucket: matching(rowsInTab(favorites, tab), query),
    recommend: matching(recommend, query).map((row) => ({
      ...row,
      starred: stars.get(row.appId) ?? false,
    })),
  };
}

/** The first other tab that has something for the words. */
export function otherTabWithHits(
  rows: Rows,
  query: string,
  tab: SearchBucket,
): { tab: SearchBucket; count: number } | null {
  // Without words there is nothing to suggest another tab for.
  if (query.trim() === '') return null;
  for (const other of SEARCH_BUCKET_ORDER) {
    // The tab in front counts as 0 and is thus passed over. The order of the tabs decides, not
    // which one has the most hits.
    const count = other === tab ? 0 : matching(rowsInTab(rows, other), query).length;
    if (count > 0) return { tab: other, count };
  }
  return null;
}

function matching(rows: Rows, query: string): Rows {
  // Rows with a blank title are dropped, whatever the query.
  return rows.filter(({ title, subtitle }) => title.trim() && matchesWords(query, title, subtitle));
}
