/*
 * Checks the rules by which Home turns catalog and feed items into rows, tiles and posters, and
 * where a press on them leads. The functions are called directly, without rendering. Opening an
 * app and opening the content sheet are mocked, so the tests read the chosen way from the recorded
 * calls. Those records are shared by the whole file, and the tests that use them clear them at the
 * end.
 */
import { openApp } from '@/kernel/apps/open-app';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { discoverCard, recommendationCard } from '@/kernel/explore/cards/build-card';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { openChannelCard } from './channel-feed/open-channel-card';
import { openPoster, posterFromDiscover, posterFromRecommendation } from './hot-works/poster-rows';
import { overlayHomeRecents } from './recent-opens/recent-open-rows';
import { loadSpaceApps } from './space-grid/load-space-apps';
import { overlayTiles } from './space-grid/space-tiles';

// Jest lifts these calls above the imports, so the modules under test get the mocks as well.
jest.mock('@/kernel/apps/open-app');
jest.mock('@/kernel/surfaces/overlay/overlay-store');

/**
 * A complete catalog app whose title is its id. The given fields are spread last and replace the
 * defaults.
 */
const app = (appId: string, fields: Partial<CatalogApp> = {}): CatalogApp => ({
  ...{ appId, title: appId, subtitle: '', iconUrl: '', kindLabel: '', domainLabel: '' },
  ...{ favorite: false, pinned: false, availability: 'available', ...fields },
});
const place = { channel: 'recommend', label: 'Featured', locale: 'en' } as const;

test('heat shows on a published piece, and goes into the sheet of a recommended one', () => {
  // One item goes through both builders: the recommended poster keeps the tag 'Music', while the
  // published one takes its tag from meta, 'Jazz'.
  const item = { id: 'r', title: 'Rain', tag: 'Music', meta: 'Jazz', hot: '4K' };
  expect(posterFromRecommendation(item, place)).toMatchObject({
    tag: 'Music',
    seed: { hot: '4K' },
  });
  // The first check would also pass if the heat stood in both places, so its absence from the
  // poster itself is tested separately.
  expect(posterFromRecommendation(item, place)).not.toHaveProperty('hot');
  expect(posterFromDiscover(item, place)).toMatchObject({ hot: '4K', tag: 'Jazz' });
});

// The last value of a row names the one way that may be used: an app id opens the app, a seed
// opens the sheet, and with neither the poster's own onPress runs.
test.each([
  ['an app', { id: 'app_0a1b2c3d4e', tag: 'Tool' }, 'app'],
  [
    'a piece with its neighbours',
    { id: 'cnt_1', tag: 'Music', seed: { id: 's', title: 'S' } },
    'sheet',
  ],
  ['what has no sheet in its own way', { id: 'cnt_1', tag: 'Music' }, 'own'],
])('a poster opens %s', (_, fields, way) => {
  const onPress = jest.fn();
  openPoster({ title: 'T', meta: '', ...fields, onPress }, []);
  const calls = { app: openApp, sheet: openContent, own: onPress };
  // Keeps the names of the ways that were called, so a second way taken by mistake fails the test
  // too.
  const used = Object.entries(calls).filter(([, call]) => jest.mocked(call).mock.calls.length > 0);
  expect(used.map(([name]) => name)).toEqual([way]);
  // Without this the next row would still see the calls of this one.
  jest.clearAllMocks();
});

test('a published piece is what it is, and no app for a word of its title', () => {
  const open = jest.mocked(openApp);
  const page = 'https://a.test/x/index.html';
  // The title has words that suggest a game, but the kind is an image, so it must open as content.
  const picture = { id: 'cnt_1', title: 'Puzzle box, a game of light', kind: 'image' };
  const game = {
    id: 'cnt_2',
    title: 'Harbour',
    kind: 'app',
    appId: 'app_0a1b2c3d4e',
    cdnUrl: page,
  };
  const cards = [picture, game].map((item) => discoverCard(item, place));
  const song = recommendationCard({ id: 'r', title: 'Game of shadows' }, [], {
    ...place,
    channel: 'music',
  });
  // Pressed as channel cards, the picture and the song go to the sheet and the game goes to
  // openApp. The posters then repeat this for the picture and the game, hence the ids cnt_1, r,
  // cnt_1 and two equal openApp calls.
  for (const card of [...cards, song]) if (card) openChannelCard(card, cards);
  for (const item of [picture, game]) openPoster(posterFromDiscover(item, place), []);
  const seeds = jest.mocked(openContent).mock.calls.map(([seed]) => seed.id);
  expect(seeds).toEqual(['cnt_1', 'r', 'cnt_1']);
  const opened = ['app_0a1b2c3d4e', 'Harbour', page];
  expect(open.mock.calls).toEqual([opened, opened]);
  jest.clearAllMocks();
});

test('tiles are apps, which the studio fills up for a guest', () => {
  const builtIn = ['music', 'manga', 'visual', 'notes'].map((id) => ({
    ...{ id, title: id, body: '', hint: '', onPress() {} },
  }));
  // The repeated app_a gives one tile. Its label 'Mini-apps' is shown as 'App', and app_b, which
  // has no label, gets the fallback 'Core'.
  const apps = [app('app_a', { kindLabel: 'Mini-apps' }), app('app_a'), app('app_b')];
  const ids = (signedIn: boolean) =>
    overlayTiles(builtIn, apps, 'Core', signedIn).map(({ id, hint }) => `${id} ${hint}`.trim());
  // A guest's two apps are followed by the first two built-in tiles, four in all; a signed-in
  // account gets no built-in tiles.
  expect(ids(false)).toEqual(['app_a App', 'app_b Core', 'music', 'manga']);
  expect(ids(true)).toEqual(['app_a App', 'app_b Core']);
});

test('an account without a featured app gets those of its own that run', async () => {
  signInAs('ana');
  server.responders.set(CATALOG_PATH, ({ path }) => {
    const rows = {
      featured: [{ app_id: 'app_off', title: 'Off', availability: 'unavailable' }],
      recent: [{ app_id: 'app_0a1b2c3d4e', title: 'Tips', availability: 'available' }],
    };
    // The cast is for the type checker alone; a scope that is not in rows gets an empty list.
    const scope = new URLSearchParams(path.split('?')[1]).get('scope') as 'recent';
    return { body: { ok: true, data: { items: rows[scope] ?? [] } } };
  });
  const found = await loadSpaceApps(true);
  // Needed beside the next check, since every() is true for an empty list.
  expect(found?.length).toBeGreaterThan(0);
  expect(found?.every(({ availability }) => availability === 'available')).toBe(true);
});

test('the device knows when, the catalog what it is called', () => {
  // app_a keeps the device's time 1 over the catalog's 9 but takes the catalog's title and icon.
  // app_b loses its javascript: icon and keeps its stored title, because the catalog's is refused.
  // app_c has no usable title at all and gets no row.
  const stored = [
    { appId: 'app_a', title: 'Old', openedAt: '1' },
    { appId: 'app_b', title: 'Kept', openedAt: '2', iconUrl: 'javascript:x' },
    { appId: 'app_c', title: 'unavailable', openedAt: '3' },
  ];
  // The apps unknown to the device come after the stored ones: D has no time and shows its domain
  // label, and E has neither and shows the hint.
  const catalog = [
    app('app_d', { title: 'D', domainLabel: 'Home' }),
    app('app_a', { title: 'New', iconUrl: 'https://a.example/a.png', updatedAt: '9' }),
    app('app_b', { title: 'unavailable' }),
    app('app_e', { title: 'E' }),
  ];
  const stampOf = (time?: string) => (time ? `at ${time}` : null);
  const rows = overlayHomeRecents({ stored, catalog, stampOf, hint: 'Direct' });
  expect(rows.map(({ title, timeLabel, iconUrl }) => [title, timeLabel, iconUrl])).toEqual([
    ['New', 'at 1', 'https://a.example/a.png'],
    ['Kept', 'at 2', undefined],
    ['D', 'Home', undefined],
    ['E', 'Direct', undefined],
  ]);
});
