import { SHOWCASE_FAVORITE_IDS } from '@/kernel/apps/favorites-store';
import { rowOfApp, type SearchRow } from '@/kernel/apps/search-row';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';

/** A term to begin with. It finds the app that it is the name of. */
export interface TrendingTerm {
  id: string;
  title: string;
  /** What the app is about. */
  area: string;
}

const MOST_TRENDING = 4;
const MOST_RECOMMENDED = 6;

/** What stands there before there is anything of the user's own: apps that come with this one. Never stored. */
export function searchSamples(locale?: string): {
  favorites: readonly SearchRow[];
  trending: readonly TrendingTerm[];
  recommend: readonly SearchRow[];
} {
  const starters = getStarterApps(locale);
  const others = starters.filter(({ appId }) => !SHOWCASE_FAVORITE_IDS.includes(appId));
  return {
    favorites: starters
      .filter(({ appId }) => SHOWCASE_FAVORITE_IDS.includes(appId))
      .map((app) => ({ ...rowOfApp(app), id: app.appId, starred: true })),
    trending: others
      .slice(0, MOST_TRENDING)
      .map(({ appId, title, domainLabel }) => ({ id: appId, title, area: domainLabel })),
    recommend: others
      .slice(MOST_TRENDING, MOST_TRENDING + MOST_RECOMMENDED)
      .map((app) => rowOfApp(app)),
  };
}
