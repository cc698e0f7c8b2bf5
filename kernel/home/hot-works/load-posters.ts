/*
 * Finds posters in three sources, tried in a fixed order: recommendations, the discover feed, then
 * the app catalogue. The first that yields a poster wins, and sources are never mixed. Both the
 * cached and the live reading turn items into posters through rowsIn.
 */
import { getCachedCatalogApps, listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { fetchDiscoverFeed, getCachedDiscoverFeed } from '@/kernel/bff/discover/feed';
import {
  getCachedSectionRecommendations,
  getSectionRecommendations,
} from '@/kernel/bff/recommendations/recommendations';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import {
  type PosterRow,
  posterFromApp,
  posterFromDiscover,
  posterFromRecommendation,
} from './poster-rows';

const SECTION = 'home_hot';
const CHANNEL = 'recommend';
const MOST = 12;

/** The known works of the first source that has any; null when none has. Sends no request. */
export function cachedPosters(locale: LocaleCode): PosterRow[] | null {
  const rows = rowsIn(locale);
  // These are functions so that a later cache isn't read once an earlier one has given posters.
  const found = [
    () => rows.recommended(getCachedSectionRecommendations(SECTION)),
    () => rows.published(getCachedDiscoverFeed(CHANNEL)),
    () => rows.apps(getCachedCatalogApps()),
  ];
  for (const read of found) {
    const posters = read();
    if (posters.length > 0) return posters;
  }
  return null;
}

/** The same from the server. */
export async function fetchLivePosters(
  forceRefresh: boolean,
  locale: LocaleCode,
): Promise<PosterRow[]> {
  const rows = rowsIn(locale);
  const options = { limit: MOST, forceRefresh };
  // Only an empty result leads to the next source. An error isn't caught here and rejects the
  // whole call.
  const recommended = rows.recommended(await getSectionRecommendations(SECTION, options));
  if (recommended.length > 0) return recommended;
  const published = rows.published(await fetchDiscoverFeed(CHANNEL, { forceRefresh }));
  return published.length > 0 ? published : rows.apps(await listCatalogApps());
}

function rowsIn(locale: LocaleCode) {
  const place = { channel: CHANNEL, label: textsIn(locale, HOME_TEXTS).posterTag, locale };
  // The cut comes before the conversion: if 3 of the first 12 items give no poster, 9 remain, and
  // the thirteenth item isn't used.
  const from =
    <T>(make: (item: T, at: typeof place) => PosterRow | null) =>
    (items: readonly T[] | null) =>
      (items ?? []).slice(0, MOST).flatMap((item) => make(item, place) ?? []);
  return {
    recommended: from(posterFromRecommendation),
    published: from(posterFromDiscover),
    apps: from(posterFromApp),
  };
}
