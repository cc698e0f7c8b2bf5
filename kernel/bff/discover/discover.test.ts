/*
 * Covers the discover feed and single pieces, from reading one row to caching, snapshots on the
 * device and requests. The fake server records what it receives, so a test can prove that a
 * request was or wasn't made. The fake device holds the snapshots as JSON texts. The tests that
 * fetch feeds use different channels, so a feed cached by one can't answer for another.
 */
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { DISCOVER_CONTENT_PATH, fetchDiscoverContent } from './content';
import {
  DISCOVER_FEED_PATH,
  discoverFeeds,
  fetchDiscoverFeed,
  fetchDiscoverFeedById,
  getCachedDiscoverFeed,
} from './feed';
import { mapItem, mapItems, unwrapRows } from './feed-item';

const row = (fields: object = {}) => ({ id: 'p1', title: 'Harbour', ...fields });
/**
 * Has to match the key that the feed itself writes, channel and language included, since tests
 * both plant snapshots under it and read them back.
 */
const snapshotKey = (channel: string) => `orvanta:feed_snapshot:${channel}:en`;

test.each([
  ['the first heat that counts', { hot: 0, heat: 12.7 }, { hot: '12' }],
  ['no heat of zeros', { hot: '0.00' }, {}],
  ['a line that says nothing', { detail: '0 预览', summary: 'Piano' }, { detail: 'Piano' }],
  ['the label of a badge', { badge: { label: 'Music' } }, { meta: 'Music' }],
  [
    'a picture that is safe to load',
    { media_url: 'javascript:x', cover_url: 'https://a.test/b.png' },
    { cover: 'https://a.test/b.png' },
  ],
  [
    'a page for an app, whatever it is called',
    { kind: 'video', media_url: 'https://a.test/x/app_tips_1/index.html' },
    {
      kind: 'app',
      appId: 'app_tips_1',
      cdnUrl: 'https://a.test/x/app_tips_1/index.html',
      cover: 'https://a.test/x/app_tips_1/index.html',
    },
  ],
  [
    'the icon of an app for no page',
    { kind: 'app', media_url: 'https://a.test/apps/0a/app_tips/logo.svg' },
    { kind: 'app', cover: 'https://a.test/apps/0a/app_tips/logo.svg' },
  ],
  [
    'the app that a row opens',
    { open: { app_id: 'app_1', url: 'https://a.test/page' }, appId: 'app_2' },
    { appId: 'app_1', cdnUrl: 'https://a.test/page' },
  ],
])('a row of the feed gives %s', (_, fields, read) => {
  // Each case lists only what is added to or changed in the plain row. `{}` therefore says that
  // the heat is dropped, not kept as a zero.
  expect(mapItem(row(fields))).toEqual({ ...row(), ...read });
});

// The last case is an array holding a good row: the outer brackets are the argument list, so
// `mapItem` gets an array where it needs a record.
test.each([
  [row({ title: '未接通' })],
  [row({ id: 'a b' })],
  [row({ Credits_Left: 3 })],
  [row({ is_seed_fixture: true })],
  [[row()]],
])('row %# is refused', (refused) => {
  expect(mapItem(refused)).toBeNull();
});

test('a feed holds each piece once and fifty at most', () => {
  // `index >> 1` gives each id to two neighbours: 70 rows carry `p0` to `p34`, hence 35 pieces.
  // The next check makes all 70 ids distinct, so that the limit of fifty is what cuts them.
  const many = Array.from({ length: 70 }, (_, index) => row({ id: `p${index >> 1}` }));
  expect(mapItems(many)).toHaveLength(35);
  expect(mapItems(many.map((item, index) => ({ ...item, id: `q${index}` })))).toHaveLength(50);
  // The `wallet` beside the list spoils the whole payload, although the rows in it are fine.
  expect(unwrapRows({ ok: true, data: { items: many, wallet: 1 } })).toEqual([]);
});

test('a feed is asked for once in a while, at once when forced, and survives a server that fails', async () => {
  server.answer(DISCOVER_FEED_PATH, { ok: true, data: { items: [row()] } });
  // Both calls start before an answer is there and must share one request, whichever function was
  // used.
  const [first] = await Promise.all([fetchDiscoverFeed('music'), fetchDiscoverFeedById('music')]);
  expect(first).toEqual([row()]);
  // `toBe` asks for the very same array, which shows that it came from the cache and wasn't read
  // anew.
  expect(await fetchDiscoverFeed('music')).toBe(first);
  expect(server.received.map(({ path }) => path)).toEqual([
    `${DISCOVER_FEED_PATH}?channel=music&limit=50`,
  ]);
  // An empty answer must not wipe out a feed that has rows, even when the refresh is forced.
  server.answer(DISCOVER_FEED_PATH, { ok: true, data: { items: [] } });
  expect(await fetchDiscoverFeed('music', { forceRefresh: true })).toBe(first);
  // After the reset no answer is set for the path, so this refresh fails; the feed in memory and
  // the snapshot both have to outlast it.
  server.reset();
  expect(await fetchDiscoverFeed('music', { forceRefresh: true })).toBe(first);
  expect(JSON.parse(device.values.get(snapshotKey('music')) ?? '')).toEqual([row()]);
});

test('only channels are asked for, and by "fetchDiscoverFeed" only the built-in ones', async () => {
  // The capital letter makes this no channel id at all. `gardens` below is well formed but not
  // built in, so only the function that goes by id may ask for it.
  expect(await fetchDiscoverFeedById('Gardens')).toBeNull();
  expect(await fetchDiscoverFeed('gardens')).toBeNull();
  expect(server.received).toHaveLength(0);
  server.answer(DISCOVER_FEED_PATH, [row()]);
  expect(await fetchDiscoverFeedById('gardens')).toEqual([row()]);
});

test('what the last run has left shows at once, checked, but never counts as fresh', async () => {
  const kept = row({ cover: 'https://a.test/b.png', cdnUrl: 'https://a.test/p', kind: 'app' });
  // Two of the three entries are unusable, one without a title and one that is no record.
  // Restoring must drop them and keep the good one with its optional fields.
  device.values.set(snapshotKey('ponds'), JSON.stringify([{ id: 7 }, 'x', kept]));
  expect(await discoverFeeds.restore('ponds')).toEqual([kept]);
  expect(getCachedDiscoverFeed('ponds')).toEqual([kept]);
  expect(server.received).toHaveLength(0);
  server.answer(DISCOVER_FEED_PATH, [row({ title: 'New' })]);
  // Not forced, and yet the server is asked: a restored feed may be shown but doesn't put off the
  // first request.
  expect(await fetchDiscoverFeedById('ponds')).toEqual([row({ title: 'New' })]);
});

test('a slow device does not bring back what a newer answer has replaced', async () => {
  device.values.set(snapshotKey('lakes'), JSON.stringify([row({ title: 'Old' })]));
  let wake = () => {};
  // Holds the device back until `wake` is called. The promise runs its function at once, so `wake`
  // is already the real one when the test needs it.
  device.busy = new Promise<void>((resolve) => {
    wake = resolve;
  });
  const kept = discoverFeeds.restore('lakes');
  server.answer(DISCOVER_FEED_PATH, [row({ title: 'New' })]);
  // The order is the point: the restore has begun, the newer answer arrives, and only then may the
  // device deliver the old rows. Waking it earlier would test nothing.
  await fetchDiscoverFeedById('lakes');
  wake();
  await kept;
  await settle();
  expect(getCachedDiscoverFeed('lakes')?.[0]?.title).toBe('New');
});

test('a piece is read by its id', async () => {
  expect(await fetchDiscoverContent('a b')).toBeNull();
  expect(await fetchDiscoverContent('x'.repeat(129))).toBeNull();
  expect(server.received).toHaveLength(0);
  // The colon in `work:1` travels as `%3A`, because the id is encoded as one segment of the path.
  const path = `${DISCOVER_CONTENT_PATH}/work%3A1`;
  const piece = {
    content_id: 'work:1',
    title: 'Harbour',
    kind: 'Music',
    open: { kind: 'preview' },
    media_url: 'ftp://a.test/x.wav',
    cover_url: 'https://a.test/x.wav',
  };
  server.answer(path, { ok: true, data: piece });
  // The `ftp` address is passed over for the next field with a web address, `Music` is
  // lower-cased, and `id` is taken from `content_id`.
  expect(await fetchDiscoverContent('work:1')).toMatchObject({
    id: 'work:1',
    kind: 'music',
    open: 'preview',
    mediaUrl: 'https://a.test/x.wav',
    author: null,
  });
  // Each field is laid over a piece that was just accepted, so it alone can be the cause of the
  // null.
  for (const refused of [{ receipt_id: 1 }, { success: false }, { title: ' ' }]) {
    server.answer(path, { ok: true, data: { ...piece, ...refused } });
    expect(await fetchDiscoverContent('work:1')).toBeNull();
  }
});
