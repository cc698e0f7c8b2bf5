/*
 * Checks how the Explore page is put together from live pieces, catalog apps and the cards that
 * come with the app: which source fills a feed, what the hero and the posters take, and how chips,
 * covers and categories come out. Small factories supply the required fields, so that a case names
 * only what it is about, and ids cuts rows down to their order.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { keepFeedCards, liftHeroCards } from './feed-cards';
import { markOwnTags } from './own-tags';
import { type ExploreActions, keepPosters, postersBeyond } from './posters';
import { overlaySpotlight } from './spotlight';
import { createCategoryForContent } from './studio-category';

const card = (id: string, fields = {}) => ({ id, title: id, body: '', tag: '', ...fields });
/**
 * The fields are spread last and win over the defaults, which is how a case gets a blank title
 * although the title normally repeats the id.
 */
const item = (id: string, fields = {}) => ({ id, title: id, ...fields });
const app = (appId: string): CatalogApp => ({
  ...{ appId, title: appId, subtitle: '', iconUrl: '', kindLabel: 'App', domainLabel: 'Home' },
  ...{ favorite: false, pinned: false, availability: 'available' },
});
const ids = (rows: readonly { id: string }[]) => rows.map(({ id }) => id);

// In the second case the only live piece has a blank title and is filtered out, so the catalog
// steps in. In the third the catalog isn't allowed and the showcase remains. In the fourth the
// apps channel pools catalog, showcase and live cards in that order: app_1, t, s, then a, with the
// showcase card t skipped because its appId is already there.
test.each([
  ['what people made', [item('a')], [app('app_1')], true, 'recommend', ['a']],
  ['the catalog', [item('a', { title: ' ' })], [app('app_1')], true, 'recommend', ['app_1']],
  ['its own pieces', [], [app('app_1')], false, 'music', ['s', 't']],
  ['each app once', [item('a')], [app('app_1'), app('t')], false, 'apps', ['app_1', 't', 's', 'a']],
])('a feed shows %s', (_, live, catalog, catalogOk, channel, shown) => {
  const showcase = [card('s'), card('t', { appId: 't' })];
  expect(ids(keepFeedCards(showcase, live, catalog, 'Featured', catalogOk, channel))).toEqual(
    shown,
  );
});

test('the cards of the hero leave the feed, but never empty it', () => {
  const cards = [card('a'), card('b'), card('c')];
  // The lifted cards keep the order of the feed, a before c, although the ids name c first. Below,
  // lifting all three would leave nothing, so the very same array comes back, and an empty id is
  // never lifted.
  const { lifted, list } = liftHeroCards(cards, ['c', undefined, 'a']);
  expect([ids(lifted), ids(list)]).toEqual([['a', 'c'], ['b']]);
  expect(liftHeroCards(cards, ['a', 'b', 'c']).list).toBe(cards);
  expect(liftHeroCards([card('')], ['']).lifted).toEqual([]);
});

test('posters are what the page does not show yet, whatever the language of its title', () => {
  const live = Array.from({ length: 20 }, (_, index) => item(`p${index}`, { title: `T${index}` }));
  // The titles of p0 to p11 are padded with blanks and must still count as shown, which leaves p12
  // to p19. The nocturne has to match by one half of its title, whatever the case of its letters.
  const shown = [...live.slice(0, 12).map(({ title }) => ({ title: ` ${title} ` }))];
  const left = postersBeyond(
    [item('n', { title: '夜曲 · Nocturne' }), ...live],
    [...shown, { title: 'nocturne' }],
  );
  const opened: string[] = [];
  const openDetail: ExploreActions['openDetail'] = ({ id }) => void opened.push(id);
  const actions = { openDetail } as ExploreActions;
  const posters = keepPosters([], left, null, 'Featured', actions);
  expect(ids(posters)).toEqual(ids(live.slice(12)));
  posters[0]?.onPress();
  expect(opened).toEqual(['p12']);
});

test('a piece keeps its picture for whoever steps to it, and a song is none', () => {
  const live = [
    item('a', { cover: 'https://a.test/a.png' }),
    item('b', { cover: 'https://a.test/b.mp3' }),
  ];
  // The second cover is a sound file, which liveCover doesn't let through, so the seed has no
  // picture for it.
  const covers = keepFeedCards([], live, null, 'Featured').map(({ seed }) => seed?.cover);
  expect(covers).toEqual(['https://a.test/a.png', undefined]);
});

test('own works wear their chip', () => {
  const cards = [card('a', { tag: 'Music' }), card('b'), card('c')];
  // Card a has no phase and keeps its own tag, while b and c get the chips for published and
  // queued.
  const phases = new Map([['b', 'published'] as const, ['c', 'queued'] as const]);
  const chips = { mine: 'Yours', queued: 'Soon' };
  expect(markOwnTags(cards, phases, chips).map(({ tag }) => tag)).toEqual([
    'Music',
    'Yours',
    'Soon',
  ]);
  // Without any phases the same array is expected back, not merely an equal one.
  expect(markOwnTags(cards, new Map(), chips)).toBe(cards);
});

test('a hero card never takes a song for its picture', () => {
  const base = { title: 'Base', body: 'Body', badge: 'New' };
  expect(overlaySpotlight(base, null, null)).toBe(base);
  // The title is cut to the half that suits the language, and meta fills both body and badge.
  const song = item('a', { title: '歌 · Song', cover: 'https://a.test/a.wav', meta: 'Music' });
  expect(overlaySpotlight(base, song, null)).toEqual({
    title: 'Song',
    body: 'Music',
    badge: 'Music',
  });
});

// The kind outweighs the channel: audio among agents gives music, and an article gives notes
// though its channel and title speak of apps. Without a kind the channel decides, and the last
// case makes sure that null texts are accepted.
test.each([
  [null, 'theater', '', '', 'video'],
  ['audio', 'agents', '', '', 'music'],
  ['article', 'apps', 'The best app of 2026', 'Insights', 'notes'],
  [null, 'manga', null, null, 'manga'],
])(
  'something like a piece of kind %p in %p is made under its category',
  (kind, channel, title, tag, category) => {
    expect(createCategoryForContent(kind, channel, title, tag)).toBe(category);
  },
);
