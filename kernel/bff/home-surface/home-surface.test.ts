/*
 * Checks how home surfaces are parsed and which one is kept after good and bad answers. The first
 * two tests call the parser directly. The last goes through the fake server, and its steps build
 * on each other: each expects the surface that the steps before it have left, so their order
 * matters.
 */
import { getSectionRecommendations } from '@/kernel/bff/recommendations/recommendations';
import { server } from '@/testing/fake-server';
import { fetchHomeSurface, getCachedHomeSurface, HOME_SURFACE_PATH } from './fetch-home-surface';
import { fetchMobileInit, MOBILE_INIT_PATH } from './fetch-mobile-init';
import { BUILT_IN_SURFACE, parseHomeSurface } from './home-surface';

const rail = (...quickRail: object[]) => ({ ok: true, data: { quickRail } });
const news = { id: 'news', label: 'News', icon: 'news' };

// Each case gives a title, the item sent, and the id, label and icon expected; null means that the
// item is dropped.
test.each([
  ['a name in place of label and icon', { id: 'a', name: 'spark' }, ['a', 'spark', 'spark']],
  ['no icon that it does not know', { id: 'a', label: 'A', icon: 'rocket' }, null],
  ['no label that is too long', { ...news, label: 'x'.repeat(25) }, null],
  ['plain words for an app', { ...news, label: 'My MiniApp' }, ['news', 'My Apps', 'news']],
  ['the same in Chinese', { ...news, label: '我的微应用' }, ['news', '我的应用中心', 'news']],
  [
    'one name for the market',
    { ...news, id: 'market', label: 'App Market' },
    ['market', 'Apps', 'news'],
  ],
  [
    'an item without a badge that is too long',
    { ...news, badge: 'x'.repeat(13) },
    ['news', 'News', 'news'],
  ],
])('a rail takes %s', (_, item, kept) => {
  // The second item is valid in every case, so the surface is not null even when the item under
  // test is dropped. It is sliced off again before comparing.
  const found =
    parseHomeSurface(rail(item, { id: 'z', label: 'Z', icon: 'bulb' }))?.quickRail ?? [];
  // Values are compared by position, so a badge that got through would appear as a fourth value
  // and fail the case.
  expect(found.slice(0, -1).map(Object.values)).toEqual(kept ? [[kept[0], kept[1], kept[2]]] : []);
});

test('of fourteen items with two twins the first twelve of their own stay', () => {
  // There are thirteen different ids here, so only "m" falls beyond the limit of twelve. The
  // repeated "a" and "b" take up no places.
  const ids = ['a', 'b', 'a', 'c', 'b', 'd', 'e', 'f', 'g', 'h', 'i', 'j', 'k', 'l', 'm'];
  const surface = parseHomeSurface(rail(...ids.map((id) => ({ ...news, id }))));
  expect(surface?.quickRail.map(({ id }) => id).join('')).toBe('abcdefghijkl');
  expect(parseHomeSurface({ ok: true, data: {} })).toBeNull();
});

test('an answer stays until a better one comes, and the bundle brings recommendations along', async () => {
  expect(await fetchHomeSurface()).toBe(BUILT_IN_SURFACE);
  server.answer(HOME_SURFACE_PATH, rail(news));
  await fetchHomeSurface();
  // A refused answer must leave the rail from the step before in place.
  server.answer(HOME_SURFACE_PATH, { ok: false }, 503);
  expect((await fetchHomeSurface()).quickRail).toEqual([news]);

  expect(await fetchMobileInit()).toBeNull();
  const sections = { home_feed: [{ id: 'r1', title: 'Neon rain' }] };
  const surface = { quickRail: [{ ...news, id: 'wonder' }] };
  // `hero` is a text where a list belongs; the surface and sections must come through all the
  // same.
  server.answer(MOBILE_INIT_PATH, { ok: true, data: { surface, sections, hero: 'none' } });
  expect(await fetchMobileInit()).toMatchObject({ surface, sections });
  expect(getCachedHomeSurface().quickRail[0]?.id).toBe('wonder');
  // Emptying the log lets the last check prove that the recommendations came from what the init
  // answer had seeded, without a request.
  server.received = [];
  expect(await getSectionRecommendations('home_feed')).toEqual(sections.home_feed);
  expect(server.received).toEqual([]);
});
