/*
 * Follows a channel's cards from the built-in pieces through loading to the caches, with a fake
 * server and a clock moved by hand. Loading fills the caches that later reads draw on, so the
 * order of steps within a test matters: what is expected before a load no longer holds after it.
 */
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { DISCOVER_FEED_PATH } from '@/kernel/bff/discover/feed';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { textsIn } from '@/kernel/i18n/texts';
import { server } from '@/testing/fake-server';
import { channelCards, getCachedChannelCards } from './cached-cards';
import { loadChannelCards } from './load-cards';
import { getStaticChannelLanes, getStaticFallbackDiscoverFeed } from './static-lanes';

const RECOMMENDATIONS = '/api/v1/mobile/recommendations/batch';
const home = HOME_TEXTS.english;

/** What is recommended is asked for in batches, a moment later. */
async function load(channel: string, label: string, limit?: number) {
  // The load is not awaited at once, because the clock has to move while it waits for its batch.
  // Awaiting it here would hold back the very step that lets it go on.
  const loading = loadChannelCards(channel, label, 'en', limit);
  await jest.advanceTimersByTimeAsync(500);
  return loading;
}

function recommend(channel: string, items: object[]): void {
  server.answer(RECOMMENDATIONS, { ok: true, data: { channels: { [channel]: items } } });
}

test('a channel shows the pieces that come with the app until something has been loaded', async () => {
  // With no recommendations or feed cached, the cards come from the catalog, so each has an appId.
  // A null result would fail too, since undefined is not true.
  expect(getCachedChannelCards('music', 'Music', 'en')?.every(({ appId }) => appId)).toBe(true);
  expect(channelCards(home, 'music', 'Music')).toEqual(getStaticChannelLanes(home, 'en').music);
  expect(channelCards(home, 'gardens', 'Gardens').every(({ tag }) => tag === 'Gardens')).toBe(true);

  // r1 has no detail, so its body comes from meta, and its title keeps the English half. The blank
  // title of r2 drops that entry.
  recommend('music', [
    { id: 'r1', title: '夜曲 · Nocturne', tag: 'Piano', meta: 'Jazz', hot: '12' },
    { id: 'r2', title: ' ' },
  ]);
  const cards = await load('music', 'Music');
  expect(cards).toEqual([
    {
      ...{ id: 'r1', title: 'Nocturne', tag: 'Piano', body: 'Jazz', play: true },
      seed: { id: 'r1', title: 'Nocturne', meta: 'Jazz', hot: '12' },
    },
  ]);
  // The cached read looks for a tag in meta before tag, while the load looks in tag alone. The
  // same r1 is therefore 'Piano' above and 'Jazz' here.
  expect(getCachedChannelCards('music', 'Music', 'en')?.[0]?.tag).toBe('Jazz');
  expect(channelCards(home, 'music', 'Music')).toHaveLength(1);
});

test('without recommendations a channel shows its feed, and several askers share one load', async () => {
  server.answer(DISCOVER_FEED_PATH, {
    items: [
      { id: 'p1', title: 'Kite' },
      { id: 'p2', title: 'Sea' },
    ],
  });
  const [cards, others] = await Promise.all([
    load('theater', 'Series', 1),
    load('theater', 'Series', 1),
  ]);
  expect(cards).toMatchObject([{ id: 'p1', title: 'Kite', tag: 'Series', play: true }]);
  // Compares identity, not content: equal channel, label, locale and limit make one key, and so
  // one shared array.
  expect(others).toBe(cards);
});

test('the first channels begin with the catalog, each app once', async () => {
  server.answer(CATALOG_PATH, {
    items: [{ app_id: 'app_0a1b2c3d4e', title: 'Tip Splitter', kind_label: 'Tool' }],
  });
  // Until then, the built-in apps count as recent and are not requested again.
  await jest.advanceTimersByTimeAsync(31_000);
  // The limit of 80 keeps the app from being cut off by the usual page of 10. The label 'x' would
  // show up if a tag had fallen back to it.
  const tagIn = async (channel: string) =>
    (await load(channel, 'x', 80))?.find(({ id }) => id === 'app_0a1b2c3d4e')?.tag;
  expect([await tagIn('recommend'), await tagIn('apps')]).toEqual(['Featured', 'Tool']);
});

test('every piece that comes with the app has words in every language', () => {
  for (const locale of ['en', 'de', 'ar', 'zh-Hant']) {
    for (const cards of Object.values(getStaticChannelLanes(textsIn(locale, HOME_TEXTS), locale))) {
      // A piece whose id has no detail text gets '' as its body, which fails here.
      for (const { title, body, tag } of cards ?? []) expect([title, body, tag]).not.toContain('');
    }
  }
  expect(getStaticFallbackDiscoverFeed('gardens')).toEqual(
    getStaticFallbackDiscoverFeed('recommend'),
  );
});
