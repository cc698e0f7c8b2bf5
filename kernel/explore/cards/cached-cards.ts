/*
 * Builds a channel's cards from what the caches hold at this moment, without waiting for a
 * request. One function answers null when nothing is cached; the other falls back to the built-in
 * pieces. Both take the first source that has cards and never mix two, but they differ in the
 * order of the sources. The first cleans titles and tags for the reader's language, while the
 * second passes cached texts on as they came.
 */
import { getCachedCatalogApps } from '@/kernel/apps/catalog/catalog';
import { getCachedDiscoverFeed } from '@/kernel/bff/discover/feed';
import type { RecommendationItem } from '@/kernel/bff/recommendations/recommendation-item';
import { getCachedChannelRecommendations } from '@/kernel/bff/recommendations/recommendations';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textOf } from '@/kernel/net/fields';
import {
  appCard,
  appFacts,
  discoverCard,
  recommendationCard,
  recommendationFacts,
  seedOf,
} from './build-card';
import { type ChannelCard, FEED_MAX_LIMIT } from './channel-card';
import { getChannelTagLabel, getStaticChannelLanes } from './static-lanes';

/** What is at hand for a channel, at once; null for nothing. Asks no server. */
export function getCachedChannelCards(
  channel: string,
  label: string,
  locale: LocaleCode,
  limit = FEED_MAX_LIMIT,
): ChannelCard[] | null {
  const place = { channel, label, locale };
  const fromCatalog = () =>
    (getCachedCatalogApps() ?? []).map((app) => appCard(app, app.kindLabel, place));
  // These are functions so that a source is read only when those before it gave nothing. The
  // catalog leads for 'apps' and comes last for other channels.
  const sources = [
    () => (channel === 'apps' ? fromCatalog() : []),
    () =>
      (getCachedChannelRecommendations(channel) ?? [])
        .map((item) => recommendationCard(item, ['meta', 'tag'], place))
        .filter((card) => card !== null),
    () => (getCachedDiscoverFeed(channel) ?? []).map((item) => discoverCard(item, place)),
    fromCatalog,
  ];
  for (const read of sources) {
    const cards = read();
    // A limit below 1 counts as 1. An empty list is therefore never returned, and null alone says
    // that nothing is at hand.
    if (cards.length > 0) return cards.slice(0, Math.max(limit, 1));
  }
  return null;
}

/** What a channel shows before anything has been loaded: what is at hand, else the pieces that come with the app. */
export function channelCards(
  home: HomeTexts,
  channel: string,
  tag: string,
  limit = FEED_MAX_LIMIT,
): readonly ChannelCard[] {
  const locale = activeLocale();
  if (channel === 'apps') {
    const apps = showcaseApps(tag, (kindLabel) => kindLabel || getChannelTagLabel('app', locale));
    if (apps.length > 0) return apps.slice(0, limit);
  }
  // Entries without an id or a title are dropped before the length is checked, so a list of
  // nothing but such entries counts as empty and the next source gets its turn.
  const recommended = (getCachedChannelRecommendations(channel) ?? [])
    .map((item) => showcaseRecommendation(item, channel, tag))
    .filter((card) => card !== null);
  if (recommended.length > 0) return recommended.slice(0, limit);
  if (channel === 'recommend') {
    const featured = showcaseApps(tag, () => getChannelTagLabel('featured', locale));
    if (featured.length > 0) return featured.slice(0, limit);
  }
  const lanes = getStaticChannelLanes(home, locale);
  // A channel without a lane borrows the pieces of 'recommend' under its own tag. The pieces of a
  // known lane keep their own tags.
  return lanes[channel] ?? (lanes.recommend ?? []).map((card) => ({ ...card, tag }));
}

function showcaseApps(fallback: string, tagFor: (kindLabel: string) => string): ChannelCard[] {
  return (getCachedCatalogApps() ?? []).map((app) => ({
    ...appFacts(app),
    title: app.title,
    body: app.subtitle || app.domainLabel || fallback,
    tag: tagFor(app.kindLabel),
  }));
}

/**
 * Differs from recommendationCard in that the texts stay uncleaned, and that a missing detail or
 * tag is replaced by the fallback as it is.
 */
function showcaseRecommendation(
  item: RecommendationItem,
  channel: string,
  fallback: string,
): ChannelCard | null {
  const id = textOf(item, 'id');
  const title = textOf(item, 'title');
  if (!id || !title) return null;
  const facts = recommendationFacts(item, id, channel);
  const { cover } = facts;
  return {
    ...facts,
    title,
    body: textOf(item, ['detail', 'subtitle']) ?? fallback,
    tag: textOf(item, 'tag') ?? fallback,
    seed: seedOf({ id, title, meta: textOf(item, 'meta'), hot: textOf(item, 'hot'), cover }),
  };
}
