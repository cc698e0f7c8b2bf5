import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { cleanBilingualCopy } from '@/kernel/explore/clean-copy';
import { openLiveApp } from '@/kernel/explore/open-live-app';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { withoutNone } from '@/kernel/net/fields';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { discoverWords } from './feed-cards';
import { catalogLine, detailSeed, liveCover } from './live-record';

/** A work in the rail of posters. Those that come with the app are such, too. */
export interface ExplorePoster {
  id: string;
  title: string;
  meta: string;
  tag: string;
  type?: string;
  createdAt?: string;
  cover?: string;
  appId?: string;
  hot?: string;
  seed?: ContentSeed;
  onPress: () => void;
}

/** What the screen can open. */
export interface ExploreActions {
  openDemo: () => void;
  openExplore: () => void;
  openAssistant: () => void;
  openCreate: () => void;
  openDetail: (seed: ContentSeed) => void;
}

export const POSTER_MAX = 8;

export function postersFromDiscover(
  items: readonly DiscoverItem[],
  fallbackTag: string,
  actions: ExploreActions,
  channel = '',
): ExplorePoster[] {
  const posters = items.map((item, index) => {
    if (item.title.trim() === '') return null;
    const { title, body, tag } = discoverWords(item, fallbackTag);
    const seed = detailSeed(item);
    return {
      ...withoutNone({
        id: item.id,
        type: item.kind,
        createdAt: item.createdAt,
        cover: liveCover(item),
        hot: item.hot?.trim() || null,
        seed,
      }),
      title,
      meta: body,
      tag,
      onPress: seed ? () => actions.openDetail(seed) : pickAction(index, actions, channel),
    };
  });
  return posters.filter((poster) => poster !== null).slice(0, POSTER_MAX);
}

export function postersFromCatalog(
  apps: readonly CatalogApp[],
  fallbackTag: string,
  actions: ExploreActions,
): ExplorePoster[] {
  return apps
    .filter(({ title }) => title.trim() !== '')
    .slice(0, POSTER_MAX)
    .map((app) => ({
      ...withoutNone({ id: app.appId, cover: liveCover(app) }),
      type: 'app',
      title: app.title.trim(),
      meta: catalogLine(app, fallbackTag),
      tag: app.kindLabel.trim() || fallbackTag,
      onPress: () => openLiveApp(app.appId, actions.openDemo, app.title, app.cdnUrl),
    }));
}

/** Where a poster leads that has nothing of its own to open. */
export function pickAction(index: number, actions: ExploreActions, channel: string): () => void {
  if (channel === 'agents') return actions.openAssistant;
  if (channel === 'creative' || channel === 'music') return actions.openCreate;
  return index % 2 === 0 ? actions.openDemo : actions.openAssistant;
}

/**
 * Chooses the posters from the same sources as `keepFeedCards`, in the same order. Since only the first few are used,
 * works that are on the page already should be removed before, by `postersBeyond`.
 */
export function keepPosters(
  showcase: readonly ExplorePoster[],
  live: readonly DiscoverItem[] | null | undefined,
  catalog: readonly CatalogApp[] | null | undefined,
  fallbackTag: string,
  actions: ExploreActions,
  catalogOk = true,
  channel = '',
): readonly ExplorePoster[] {
  const pools = [
    postersFromDiscover(live ?? [], fallbackTag, actions, channel),
    catalogOk ? postersFromCatalog(catalog ?? [], fallbackTag, actions) : [],
  ];
  return pools.find((pool) => pool.length > 0) ?? showcase;
}

/** Removes what is already on the page. Works for posters, and for the works and apps that posters are made from. */
export function postersBeyond<T extends { title: string }>(
  items: readonly T[],
  shown: readonly { title: string }[],
): readonly T[] {
  if (shown.length === 0) return items;
  const locale = activeLocale();
  const nameOf = ({ title }: { title: string }) => cleanBilingualCopy(title, locale).toLowerCase();
  const names = new Set(shown.map(nameOf));
  return items.filter((item) => !names.has(nameOf(item)));
}
