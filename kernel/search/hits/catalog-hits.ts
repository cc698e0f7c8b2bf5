import { catalogApps, loadApps } from '@/kernel/apps/catalog/catalog-lists';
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
  iconUrl?: string;
  cdnUrl?: string;
}

const MOST_HITS = 50;

/** Null when the catalog could not be read, and nothing that is at hand fits. */
export async function fetchSearchHits(text: string): Promise<readonly SearchHit[] | null> {
  const term = normalizeSearchQuery(text);
  if (term === null) return [];
  const answer = await loadApps('featured', term, true);
  const apps = catalogApps('featured', term).get() ?? [];
  const found = apps
    .filter((app) => app.title.trim() !== '')
    .flatMap((app) => {
      const score = scoreOfApp(term, app);
      return score === null ? [] : { row: toHit(app), score };
    });
  return answer.ok || found.length > 0 ? bestFirst(found, MOST_HITS) : null;
}

export function useSearchHits(query: string, round?: number): HitPort<SearchHit> {
  return useHitLane(query, fetchSearchHits, round);
}

/**
 * How well an app fits; null when it doesn't. The catalog returns all apps when none matches, so this has to be
 * checked.
 */
function scoreOfApp(term: string, app: CatalogApp): number | null {
  const score = scoreOf(term, app.title, app.subtitle);
  const labels = searchNeedle([app.kindLabel, app.domainLabel, app.appId].join(' '));
  return score > 0 || labels.includes(searchNeedle(term)) ? score : null;
}

function toHit(app: CatalogApp): SearchHit {
  const { appId, title, subtitle, kindLabel, domainLabel, iconUrl, cdnUrl } = app;
  return {
    id: `hit:${appId}`,
    appId,
    title: title.trim(),
    subtitle: sanitizeUserFacingText(subtitle),
    kindLabel: kindLabel.trim(),
    domainLabel: domainLabel.trim(),
    ...(iconUrl && { iconUrl }),
    ...(cdnUrl && { cdnUrl }),
  };
}
