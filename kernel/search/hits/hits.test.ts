/*
 * Checks how the search finds and ranks apps, works and the user's own publications. The pure
 * helpers (score, query, visual, own hits) are run on tables of values, while the lookups go
 * through a fake server and a fake device. Both of these are shared state, so a test sets its
 * answers before it asks, and resets the server halfway to see what is still found without one.
 */
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { DISCOVER_FEED_PATH } from '@/kernel/bff/discover/feed';
import type { Publication } from '@/kernel/bff/publications/publication';
import { RECOMMENDATIONS_BATCH_PATH } from '@/kernel/bff/recommendations/recommendation-batch';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { fetchSearchHits } from './catalog-hits';
import { fetchContentHits, useContentHits } from './content-hits';
import { hitVisual } from './open-hit';
import { findMine } from './own-hits';
import { scoreOf } from './score';
import { normalizeSearchQuery } from './search-query';

// The columns are term, title, detail and score. "focus timer" against "Timer" gives 1, since one
// of its two words is there. "focus" against "Tomato" gives 0: a term of one word can't score 1.
test.each([
  ['focus timer', 'My Focus Timer', '', 3],
  ['focus timer', 'Tomato', 'A focus timer', 2],
  ['focus timer', 'Timer', '', 1],
  ['focus', 'Tomato', '', 0],
  // The single "a" must not count as a match, since almost every text has one.
  ['a garden', 'Tea for a whale', '', 0],
  ['door for a mouse', 'Plan for the week', '', 0],
  ['door for a mouse', 'Mouse maze', '', 1],
  ['таймер для чая', 'Список для дома', '', 0],
  ['夜 曲', '夜', '', 1],
])('"%s" in "%s", "%s" scores %d', (term, title, detail, score) => {
  expect(scoreOf(term, title, detail)).toBe(score);
});

// The limit is inclusive: 128 characters pass, 129 give null. A blank text is trimmed to nothing
// and gives null as well.
test.each([
  [' tip ', 'tip'],
  [' ', null],
  ['a\nb', null],
  ['x'.repeat(128), 'x'.repeat(128)],
  ['x'.repeat(129), null],
])('%j is searched for as %j', (text, term) => {
  expect(normalizeSearchQuery(text)).toBe(term);
});

// The catalog lists app_b, app_d, app_a. The whole term is in the title of app_a (3) and in the
// subtitle of app_b (2), so app_a moves to the front and app_d drops out.
test('the best apps come first, and nonsense finds none though the catalog hands over all it has', async () => {
  const app = (app_id: string, title: string, subtitle = '') => ({ app_id, title, subtitle });
  const items = [app('app_b', 'Bills', 'Tip splitter'), app('app_d', 'X')];
  const answer = { items: [...items, app('app_a', 'Tip splitter deluxe')] };
  server.answer(CATALOG_PATH, answer);
  const hits = await fetchSearchHits(' tip splitter ');
  expect(hits?.map(({ appId }) => appId)).toEqual(['app_a', 'app_b']);
  // The fake server still hands over the same three apps, so the empty list comes from the
  // scoring. Empty means that nothing fits, null that nobody could tell.
  expect(await fetchSearchHits('zxqvw')).toEqual([]);
  // Without a server, only known works can be found.
  server.reset();
  expect(await fetchSearchHits('samovar')).toBeNull();
  expect(await fetchSearchHits('checklist')).toHaveLength(1);
});

const CHANNEL = 'orvanta.explore.channel.guest';
const feed = (...items: object[]) => ({ data: { items } });
const piece = (id: string, title: string, more = {}) => ({ id, title, ...more });

test('works are found in feeds and recommendations together, each app once', async () => {
  device.values.set(CHANNEL, 'music');
  const app = { kind: 'app', open: { app_id: 'app_tips' } };
  // The path tells the feeds apart. The music channel has m1 and a d1 whose title does not fit,
  // the creative one is empty, and the others have the d1 and d2 that fit.
  server.responders.set(DISCOVER_FEED_PATH, ({ path }) => {
    if (path.includes('music')) return { body: feed(piece('m1', 'Quiet song'), piece('d1', 'x')) };
    const pieces = [piece('d1', 'Quiet harbour'), piece('d2', 'Tips, quiet', app)];
    return { body: feed(...(path.includes('creative') ? [] : pieces)) };
  });
  // r1 leads to the same app as d2, though one spells it appId and the other app_id. So r1 must be
  // missing from the result, while r2 stays.
  const picks = [
    piece('r1', 'More quiet', { open: { appId: 'app_tips' } }),
    piece('r2', 'Quiet too'),
  ];
  server.answer(RECOMMENDATIONS_BATCH_PATH, { data: { channels: { creative: picks } } });
  // The promise is kept and awaited later, because timers are fake here: what waits for one goes
  // on when the clock is moved by hand.
  const asked = fetchContentHits('quiet');
  await jest.advanceTimersByTimeAsync(100);
  const found = await asked;
  expect(found?.map(({ id }) => id)).toEqual(['d1', 'd2', 'r2', 'm1']);

  server.reset();
  server.received = [];
  // What is at hand is enough, however old it is.
  expect(await fetchContentHits('song')).toHaveLength(1);
});

test('works come when the apps above them are there, and no longer move', async () => {
  server.answer(DISCOVER_FEED_PATH, feed(piece('d1', 'Lighthouse')));
  // Replaced by the resolver of the catalog's promise once the catalog is asked. Until the test
  // calls it, the apps are still on their way.
  let tell = (_: object) => {};
  server.responders.set(CATALOG_PATH, () => new Promise((done) => (tell = done)));
  const { result } = await renderHookInApp(() => useContentHits('lighthouse'));
  await pass(1000);
  // The feed has answered at once, so the works are held back by the pending catalog alone.
  expect(result.current.hits).toEqual([]);
  // An empty answer is enough: the works wait for the apps to be settled, not for there to be
  // some.
  tell({ body: { items: [] } });
  await pass(0);
  expect(result.current.hits).toHaveLength(1);
});

test.each([
  ['an article about apps', piece('c1', 'The best app of 2026', { kind: 'article' }), 'article'],
  ['one whose kind nobody knows', piece('c1', 'The best app of 2026'), 'article'],
  ['an app', piece('c1', 'Tips', { appId: 'app_tips' }), 'app'],
  ['a film', piece('c1', 'Waves', { kind: 'video' }), 'video'],
])('%s is shown as what it is', (_, hit, type) => {
  // A title that speaks of an app makes none. The third row counts as an app because of its appId.
  expect(hitVisual(hit).type).toBe(type);
});

test('of the own works those that others can see come first, withdrawn ones never', () => {
  const row = (contentId: string, status: Publication['status'], summary = ''): Publication => ({
    ...{ contentId, status, summary },
    title: 'Night song',
  });
  const known = [row('p', 'pending'), row('w', 'withdrawn'), row('l', 'published', 'For the cat')];
  const ids = (term: string) => findMine(known, term).map(({ contentId }) => contentId);
  // Neither the order nor the case of the words matters. The published row overtakes the pending
  // one that stands before it in the list.
  expect(ids('SONG night')).toEqual(['l', 'p']);
  // "cat" is found in the summary and "song" in the title, so the words may be spread over both
  // texts.
  expect(ids('cat song')).toEqual(['l']);
});
