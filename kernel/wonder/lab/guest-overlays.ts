/*
 * Gathers titles and bodies from sources that are tried in turn: section recommendations, then
 * featured apps that are available, then the discover feed. Each source's rows are cut down to
 * overlays and compacted, and the first one that leaves anything ends the search, so a later
 * source costs nothing until it is needed. The cached variant looks at recommendations alone.
 */
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { fetchDiscoverFeed } from '@/kernel/bff/discover/feed';
import {
  getCachedSectionRecommendations,
  getSectionRecommendations,
} from '@/kernel/bff/recommendations/recommendations';
import { textOf, withoutNone } from '@/kernel/net/fields';
import { compactOverlays, OVERLAY_BODY_MAX, OVERLAY_TITLE_MAX } from './clean-overlays';
import type { WonderLabOverlay } from './lab-overlay';

// None of these sources sends a game's id yet. So for now their texts change no tile.

const SECTION = 'wonder_lab';
const MOST = 8;

/** Without a request. */
export function getCachedLabOverlays(): WonderLabOverlay[] | null {
  const overlays = recommended(getCachedSectionRecommendations(SECTION) ?? []);
  return overlays.length > 0 ? overlays : null;
}

/** The first source that has anything. */
export async function loadGuestOverlays(forceRefresh: boolean): Promise<WonderLabOverlay[]> {
  const items = recommended(
    await getSectionRecommendations(SECTION, { limit: MOST, forceRefresh }),
  );
  // Tests the compacted overlays, not the raw rows. A source whose texts are all blank or too long
  // counts as empty, and the next one is asked.
  if (items.length > 0) return items;
  const apps = (await listCatalogApps('featured', { forceRefresh })).filter(
    ({ availability }) => availability === 'available',
  );
  const fromApps = overlaysOf(apps, ['subtitle', 'kindLabel', 'domainLabel']);
  if (fromApps.length > 0) return fromApps;
  return overlaysOf((await fetchDiscoverFeed('recommend', { forceRefresh })) ?? [], [
    'detail',
    'meta',
  ]);
}

function recommended(items: readonly object[]): WonderLabOverlay[] {
  return overlaysOf(items, ['detail', 'subtitle', 'meta']);
}

/**
 * No id is set here, so compactOverlays tells the rows apart by title and body together: two apps
 * with the same title but different subtitles both stay.
 */
function overlaysOf(rows: readonly object[], bodyKeys: readonly string[]): WonderLabOverlay[] {
  return compactOverlays(
    rows.map((row) =>
      withoutNone({
        title: textOf(row, 'title', { max: OVERLAY_TITLE_MAX }),
        body: textOf(row, bodyKeys, { max: OVERLAY_BODY_MAX }),
      }),
    ),
  );
}
