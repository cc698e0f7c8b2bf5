import { getCachedCatalogApps } from '@/kernel/apps/catalog/catalog';
import { getCachedDiscoverFeed } from '@/kernel/bff/discover/feed';
import { fetchHomeSurface } from '@/kernel/bff/home-surface/fetch-home-surface';
import { fetchMobileInit } from '@/kernel/bff/home-surface/fetch-mobile-init';
import { BUILT_IN_SURFACE, type QuickRailItem } from '@/kernel/bff/home-surface/home-surface';
import { getCachedHomeSurface, restoreHomeSurface } from '@/kernel/bff/home-surface/surface-cache';
import { restoreLists } from '@/kernel/bff/recommendations/recommendation-cache';
import {
  getCachedSectionRecommendations,
  getChannelRecommendations,
  getSectionRecommendations,
} from '@/kernel/bff/recommendations/recommendations';
import { fetchHomeFeed, fetchHomeLive } from '@/kernel/explore/feed-rows';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textOf } from '@/kernel/net/fields';
import { isSignedIn } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';

/** What the head of Home is made of. Rows of several sources: their fields are read where they are needed. */
export interface HomeRows {
  rail: readonly QuickRailItem[];
  hero: readonly object[];
  feed: readonly object[];
  apps: readonly object[];
}

const ROWS = 6;
const FEED = 'home_feed';

const rows = createCell<HomeRows>({ rail: [], hero: [], feed: [], apps: [] });
/** Counts the loads and the accounts: what was asked before the last of them changes nothing any more. */
let turn = 0;

const start = createOnce(() => {
  rows.set({
    rail: getCachedHomeSurface().quickRail,
    hero: getCachedDiscoverFeed('agents') ?? [],
    feed: getCachedDiscoverFeed('recommend') ?? [],
    apps: getCachedCatalogApps(appScope()) ?? [],
  });
  void restoreHomeSurface().then(() => {
    // Before the server answers, so that the shortcuts don't change under a finger.
    if (rows.get().rail === BUILT_IN_SURFACE.quickRail) {
      rows.set({ ...rows.get(), rail: getCachedHomeSurface().quickRail });
    }
  });
  subscribeAccountChange(() => {
    turn += 1;
    rows.set({ ...rows.get(), apps: [] });
  });
});

/** They outlive the screen, which begins with what it showed last. */
export const homeRows: Source<HomeRows> = {
  get() {
    start();
    return rows.get();
  },
  subscribe: rows.subscribe,
};

/** What the last run of the app has left of the feed. What has come meanwhile is newer. */
export async function restoreHomeFeed(): Promise<void> {
  await restoreLists();
  const items = getCachedSectionRecommendations(FEED);
  if (items && rows.get().feed.length === 0) rows.set({ ...rows.get(), feed: items.map(asRow) });
}

/** Never fails, and replaces nothing by nothing. */
export async function loadHomeRows(locale: LocaleCode): Promise<void> {
  start();
  turn += 1;
  const own = turn;
  const put = (news: Partial<HomeRows>) => {
    const found = Object.entries(news).filter(([, list]) => list.length > 0);
    if (own === turn && found.length > 0) rows.set({ ...rows.get(), ...Object.fromEntries(found) });
  };

  const init = await fetchMobileInit();
  if (own !== turn) return;
  if (init?.surface) {
    const { surface, hero = [], feed = [], apps = [] } = init;
    put({ rail: surface.quickRail, hero, feed, apps });
    return;
  }
  await Promise.all([
    fetchHomeSurface().then(({ quickRail }) => put({ rail: quickRail })),
    readHero(locale).then(put),
    readFeed(locale).then(put),
  ]);
}

async function readHero(locale: LocaleCode): Promise<Partial<HomeRows>> {
  const items = await getChannelRecommendations('agents', { limit: ROWS, locale });
  return { hero: items.length > 0 ? items.map(asRow) : ((await fetchHomeFeed('agents')) ?? []) };
}

async function readFeed(locale: LocaleCode): Promise<Partial<HomeRows>> {
  const items = await getSectionRecommendations(FEED, { limit: ROWS, locale });
  if (items.length > 0) return { feed: items.map(asRow) };
  const { feed, apps } = await fetchHomeLive('recommend', appScope());
  return { feed: feed ?? [], apps: apps ?? [] };
}

function asRow(item: object): object {
  return { ...item, detail: textOf(item, ['detail', 'subtitle']) };
}

function appScope() {
  return isSignedIn() ? 'mine' : 'featured';
}
