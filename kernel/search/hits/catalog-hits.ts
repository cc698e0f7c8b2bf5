import { fetchCatalogApps } from '@/kernel/apps/catalog/catalog';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { searchNeedle } from '@/kernel/surfaces/search/match-words';
import { bestFirst, scoreOf } from './score';
import { normalizeSearchQuery } from './search-query';
import { type HitPort, useHitLane } from './use-hit-lane';

/** An app of the catalog. */
export interface SearchHit {
  id: string;
  appId: string;
  title: string;
  subtitle: string;
  kindLabel: string;
  domainLabel: string;
  favorite: boolean;
  cdnUrl?: string;
}

const MOST_HITS = 50;

/** Null when the catalog could not be read. */
export async function fetchSearchHits(text: string): Promise<readonly SearchHit[] | null> {
  const term = normalizeSearchQuery(text);
  if (term === null) return [];
  const apps = await fetchCatalogApps('featured', { q: term });
  if (!apps) return null;
  const found = apps
    .filter((app) => app.title.trim() !== '')
    .flatMap((app) => {
      const score = scoreOfApp(term, app);
      return score === null ? [] : { row: toHit(app), score };
    });
  return bestFirst(found, MOST_HITS);
}

export function useSearchHits(query: string, round?: number): HitPort<SearchHit> {
  return useHitLane(query, fetchSearchHits, round);
}

/** Null for none: a catalog without a match hands over all that it has. */
function scoreOfApp(term: string, app: CatalogApp): number | null {
  const score = scoreOf(term, app.title, app.subtitle);
  const labels = searchNeedle([app.kindLabel, app.domainLabel, app.appId].join(' '));
  return score > 0 || labels.includes(searchNeedle(term)) ? score : null;
}

function toHit(app: CatalogApp): SearchHit {
  const { appId, title, subtitle, kindLabel, domainLabel, favorite, cdnUrl } = app;
  return {
    id: `hit:${appId}`,
    appId,
    title: title.trim(),
    subtitle: sanitizeUserFacingText(subtitle),
    kindLabel: kindLabel.trim(),
    domainLabel: domainLabel.trim(),
    favorite,
    ...(cdnUrl && { cdnUrl }),
  };
}
