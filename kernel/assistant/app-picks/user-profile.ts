import { getActiveRunApp } from '@/kernel/apps/active-run-context';
import { loadFavorites } from '@/kernel/apps/favorites-store';
import { loadRecentOpens } from '@/kernel/apps/recent-opens';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { soon } from '@/kernel/signals/soon';
import { ALL_SEARCH_LANES } from '@/kernel/surfaces/search/lanes';

/** What the device knows of the user's ways. It never leaves the device. */
export interface RecommendationProfile {
  /** The app on the run screen. */
  activeAppId?: string;
  activeAppTitle?: string;
  /** The newest first. */
  recentAppIds: readonly string[];
  /** The areas and kinds of the apps that were opened lately, the most frequent first. */
  frequentDomains: readonly string[];
  searchTerms: readonly string[];
  favoriteAppIds: readonly string[];
  locale: LocaleCode;
}

const MOST_RECENTS = 8;
const MOST_TERMS = 10;
const MOST_FAVORITES = 12;
/** How long to wait for the favorites, which come from a server. */
const PATIENCE_MS = 300;

/** Never fails: what cannot be read is left out. */
export async function extractRecommendationProfile(
  locale: LocaleCode = activeLocale(),
): Promise<RecommendationProfile> {
  const active = getActiveRunApp();
  const [opens, lanes, favorites] = await Promise.all([
    loadRecentOpens(),
    Promise.all(ALL_SEARCH_LANES.map((lane) => lane.load())),
    soon(loadFavorites(), PATIENCE_MS),
  ]);
  const recentAppIds = opens.slice(0, MOST_RECENTS).map(({ appId }) => appId);
  return {
    ...(active && { activeAppId: active.appId, activeAppTitle: active.title }),
    recentAppIds,
    frequentDomains: rankDomains(recentAppIds, locale),
    searchTerms: [...new Set(lanes.flat())].slice(0, MOST_TERMS),
    favoriteAppIds: (favorites ?? [])
      .filter(({ starred, appId }) => starred && appId)
      .slice(0, MOST_FAVORITES)
      .map(({ appId }) => appId),
    locale,
  };
}

/** An area says more about the user than the kind of app does. */
function rankDomains(appIds: readonly string[], locale: LocaleCode): string[] {
  const starters = getStarterApps(locale);
  const tally = new Map<string, number>();
  const count = (label: string, weight: number) =>
    label && tally.set(label, (tally.get(label) ?? 0) + weight);
  for (const id of appIds) {
    const app = starters.find(({ appId }) => appId === id);
    if (!app) continue;
    count(app.domainLabel, 2);
    count(app.kindLabel, 1);
  }
  return [...tally].sort(([, a], [, b]) => b - a).map(([label]) => label);
}
