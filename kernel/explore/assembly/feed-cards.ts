import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { isFastAuditOrbit } from '@/kernel/env/app-env';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import {
  cleanBilingualCopy,
  cleanTagLabel,
  resolveCardSubtitle,
} from '@/kernel/explore/clean-copy';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { withoutNone } from '@/kernel/net/fields';
import { catalogLine, detailSeed } from './live-record';

/** Cards a page of the Explore feed. */
export const EXPLORE_FEED_PAGE = 10;
export const CATALOG_FEED_MAX = 80;

const APP_POOL_MAX = 50;
const FIRST_CHANNELS = ['recommend', 'apps'];

/** Whether apps of the catalog may stand in for a channel's own feed. */
export function allowCatalogFallback(channel: string): boolean {
  return !isFastAuditOrbit() && FIRST_CHANNELS.includes(channel);
}

export function feedFromDiscover(
  items: readonly DiscoverItem[],
  fallbackTag: string,
): ChannelCard[] {
  return items
    .filter(({ title }) => title.trim() !== '')
    .map((item) => {
      const { id, author, createdAt, cover, kind, appId, cdnUrl } = item;
      const facts = { id, author, createdAt, cover, kind, appId, cdnUrl, seed: detailSeed(item) };
      return { ...withoutNone(facts), ...discoverWords(item, fallbackTag) };
    });
}

export function feedFromCatalog(apps: readonly CatalogApp[], fallbackTag: string): ChannelCard[] {
  return apps
    .filter(({ title }) => title.trim() !== '')
    .slice(0, CATALOG_FEED_MAX)
    .map((app) => {
      const { appId, title, kindLabel, iconUrl, cdnUrl } = app;
      return {
        ...withoutNone({ id: appId, appId, cdnUrl, cover: iconUrl || null }),
        title: title.trim(),
        tag: kindLabel.trim() || fallbackTag,
        body: catalogLine(app, title),
      };
    });
}

/** What a feed shows: what people have made, else apps of the catalog, else the pieces that come with the app. */
export function keepFeedCards(
  showcase: readonly ChannelCard[],
  live: readonly DiscoverItem[] | null | undefined,
  catalog: readonly CatalogApp[] | null | undefined,
  fallbackTag: string,
  catalogOk = true,
  channel = '',
): readonly ChannelCard[] {
  const liveCards = feedFromDiscover(live ?? [], fallbackTag);
  const catalogCards = feedFromCatalog(catalog ?? [], fallbackTag);
  const pools = [
    isAboutApps(channel, fallbackTag) ? appPool([...catalogCards, ...showcase, ...liveCards]) : [],
    liveCards,
    catalogOk ? catalogCards : [],
  ];
  return pools.find((pool) => pool.length > 0) ?? showcase;
}

/** Takes the cards of the hero out of the feed, unless nothing would be left of it. */
export function liftHeroCards(
  cards: readonly ChannelCard[],
  ids: readonly (string | null | undefined)[],
): { lifted: readonly ChannelCard[]; list: readonly ChannelCard[] } {
  const lifted = cards.filter(({ id }) => id && ids.includes(id));
  if (lifted.length === 0) return { lifted, list: cards };
  const list = cards.filter((card) => !lifted.includes(card));
  return { lifted, list: list.length > 0 ? list : cards };
}

/** A published piece in words: title, tag and the line below. */
export function discoverWords(
  { title, detail, meta }: DiscoverItem,
  fallbackTag: string,
): Pick<ChannelCard, 'title' | 'body' | 'tag'> {
  const locale = activeLocale();
  const tag = cleanTagLabel(meta, fallbackTag, locale);
  return {
    title: cleanBilingualCopy(title, locale),
    body: resolveCardSubtitle(detail, meta, tag, locale),
    tag,
  };
}

function isAboutApps(channel: string, fallbackTag: string): boolean {
  return channel === 'apps' || /应用|工具/.test(fallbackTag);
}

/** Each app once, whichever list knows it. */
function appPool(cards: readonly ChannelCard[]): ChannelCard[] {
  const pool = new Map<string, ChannelCard>();
  for (const card of cards) {
    const key = (card.appId || card.id).trim();
    if (key && !pool.has(key) && pool.size < APP_POOL_MAX) pool.set(key, card);
  }
  return [...pool.values()];
}
