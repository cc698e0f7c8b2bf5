/*
 * Loads a channel's cards by asking the sources one after another and stopping at the first that
 * has some. The arguments are packed into a JSON string, which both identifies a load under way
 * and carries them to the loader. Each reader turns its own kind of record into cards, and an
 * empty list from it means that the next one is asked. A reader that throws ends the load instead.
 */
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { fetchDiscoverFeedById } from '@/kernel/bff/discover/feed';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import { getChannelRecommendations } from '@/kernel/bff/recommendations/recommendations';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import { prefetchImages } from '@/kernel/ui/images/prefetch-images';
import { appCard, type CardPlace, discoverCard, recommendationCard } from './build-card';
import { type ChannelCard, FEED_PAGE_SIZE } from './channel-card';
import { getChannelTagLabel } from './static-lanes';

const PREFETCHED = 4;

/**
 * The cards of a channel from the first source that has some; null when none has. For the next page ask for more: a
 * list that is no longer than what is shown is the end.
 */
export function loadChannelCards(
  channel: string,
  label: string,
  locale: LocaleCode,
  limit = FEED_PAGE_SIZE,
): Promise<ChannelCard[] | null> {
  // The properties are written in a fixed order, so equal arguments give equal strings. The limit
  // is part of the key: requests for 10 and for 20 cards don't share a load.
  return loadShared(JSON.stringify([{ channel, label, locale }, limit]));
}

/** Whoever asks for the same cards meanwhile gets the same answer. */
const loadShared = createKeyedSingleFlight(async (key: string): Promise<ChannelCard[] | null> => {
  const [place, limit] = JSON.parse(key) as [CardPlace, number];
  const most = Math.max(limit, 1);
  for (const read of [readFeatured, readRecommended, readFeed, readCatalog]) {
    // Only readRecommended passes the limit on to its source. The other readers return all they
    // get, and the list is cut here.
    const cards = (await read(place, most)).slice(0, most);
    if (cards.length === 0) continue;
    // A cover may be a sound or a film, so only what can be drawn is fetched ahead. The cards
    // don't wait for it.
    prefetchImages(cards.slice(0, PREFETCHED).map(({ cover }) => drawableCover(cover)));
    return cards;
  }
  return null;
});

async function readFeatured(place: CardPlace): Promise<ChannelCard[]> {
  const { channel, label, locale } = place;
  if (channel !== 'apps' && channel !== 'recommend') return [];
  const apps = await listCatalogApps('featured');
  const featured = getChannelTagLabel('featured', locale) || label;
  // Under 'apps' an app carries its own kind, and under 'recommend' they share the featured label.
  // An empty kind ends as the channel's label, in cleanTagLabel.
  return apps.map((app) => appCard(app, channel === 'apps' ? app.kindLabel : featured, place));
}

async function readRecommended(place: CardPlace, limit: number): Promise<ChannelCard[]> {
  const items = await getChannelRecommendations(place.channel, { limit });
  return items
    .map((item) => recommendationCard(item, ['tag'], place))
    .filter((card) => card !== null);
}

async function readFeed(place: CardPlace): Promise<ChannelCard[]> {
  const items = await fetchDiscoverFeedById(place.channel);
  return (items ?? []).map((item) => discoverCard(item, place));
}

async function readCatalog(place: CardPlace): Promise<ChannelCard[]> {
  const apps = await listCatalogApps('featured');
  return apps.map((app) => appCard(app, app.kindLabel, place));
}
