import { getCachedCatalogApps } from '@/kernel/apps/catalog/catalog';
import { getCachedDiscoverFeed } from '@/kernel/bff/discover/feed';
import {
  fetchHomeSurface,
  getCachedHomeSurface,
  restoreHomeSurface,
} from '@/kernel/bff/home-surface/fetch-home-surface';
import { fetchMobileInit } from '@/kernel/bff/home-surface/fetch-mobile-init';
import { BUILT_IN_SURFACE, type QuickRailItem } from '@/kernel/bff/home-surface/home-surface';
import {
  getChannelRecommendations,
  getSectionRecommendations,
  recommendedSections,
} from '@/kernel/bff/recommendations/recommendations';
import { fetchHomeFeed, fetchHomeLive } from '@/kernel/explore/feed-rows';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { textOf } from '@/kernel/net/fields';
import { isSignedIn } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';

/** What the head of Home is made of. Rows of several sources: their fields are read where they are needed. */
interface HomeRows {
  rail: readonly QuickRailItem[];
  hero: readonly object[];
  feed: readonly object[];
  apps: readonly object[];
}

const ROWS = 6;
const FEED = 'home_feed';

const rows = createCell<HomeRows>({ rail: [], hero: [], feed: [], apps: [] });
/** Goes up with each load and each change of account. Answers to earlier requests are then ignored. */
let turn = 0;

/** The language of the rows. */
let language = '';

function begin(): void {
  language = activeLocale();
  rows.set({
    rail: getCachedHomeSurface().quickRail,
    hero: getCachedDiscoverFeed('agents') ?? [],
    feed: getCachedDiscoverFeed('recommend') ?? [],
    apps: getCachedCatalogApps(appScope()) ?? [],
  });
  void restoreHomeSurface().then(({ quickRail: rail }) => {
    // The stored shortcuts are shown before the server answers, so that they don't change under the user's finger.
    if (rows.get().rail === BUILT_IN_SURFACE.quickRail) rows.set({ ...rows.get(), rail });
  });
}

const start = createOnce(() => {
  begin();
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
  const items = await recommendedSections.restore(FEED);
  if (items && rows.get().feed.length === 0) rows.set({ ...rows.get(), feed: items.map(asRow) });
}

/** Reads all rows. Never fails. An empty answer doesn't replace rows, unless they are in another language. */
export async function loadHomeRows(): Promise<void> {
  start();
  if (language !== activeLocale()) begin();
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
    readHero().then(put),
    readFeed().then(put),
  ]);
}

async function readHero(): Promise<Partial<HomeRows>> {
  const items = await getChannelRecommendations('agents', { limit: ROWS });
  return { hero: items.length > 0 ? items.map(asRow) : ((await fetchHomeFeed('agents')) ?? []) };
}

async function readFeed(): Promise<Partial<HomeRows>> {
  const items = await getSectionRecommendations(FEED, { limit: ROWS });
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
