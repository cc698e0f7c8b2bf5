/*
 * Runs links to pieces and channels through the real link, stage and overlay modules, with a fake
 * server and router around them. A link is opened, the pending promises are given turns to finish,
 * and then the address, the overlay or the toasts are read. The overlay is shared by all tests, so
 * it is closed after each one.
 */
import { DISCOVER_CONTENT_PATH } from '@/kernel/bff/discover/content';
import { DISCOVER_FEED_PATH, fetchDiscoverFeedById } from '@/kernel/bff/discover/feed';
import { clearStageOnRouteChange } from '@/kernel/stage/stage';
import {
  consumePendingExploreChannel,
  openDiscoverChannel,
  subscribeExploreChannel,
} from '@/kernel/surfaces/links/explore-links';
import {
  closeOverlay,
  currentContentQueue,
  currentContentSeed,
  currentOverlay,
} from '@/kernel/surfaces/overlay/overlay-store';
import { currentAddress } from '@/testing/fake-router';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { toasts } from '@/testing/toasts';
import { blockCreator } from './kept/blocked-creators';
import { hideDiscoverItem } from './kept/hidden-items';
import { openContentById } from './open-content-link';

/**
 * `fields` come last and can replace the title. The turns let the content, the feed and the kept
 * lists arrive one after another; timers that these have started run after that, and the last turn
 * takes in what the timers set off.
 */
async function openLink(id: string, fields: object = {}): Promise<void> {
  server.answer(`${DISCOVER_CONTENT_PATH}/${id}`, { content_id: id, title: 'Harbour', ...fields });
  openContentById(id);
  for (let turn = 0; turn < 4; turn += 1) await settle();
  jest.runOnlyPendingTimers();
  await settle();
}

afterEach(closeOverlay);

test('a link shows its piece, with the others of the channel to step through', async () => {
  const items = ['a', 'cnt_1', 'b'].map((id) => ({ id, title: id, author: 'mira' }));
  server.answer(DISCOVER_FEED_PATH, { items });
  await openLink('cnt_1', { kind: 'article', title: 'The best app of 2026', channel: 'insights' });
  expect(currentAddress()).toBe('/explore');
  expect(currentContentSeed()?.title).toBe('The best app of 2026');
  expect(currentContentQueue().map(({ id }) => id)).toEqual(['a', 'cnt_1', 'b']);
});

test('a piece waits for no list, and takes its picture from one that is at hand', async () => {
  const cover = 'https://a.test/night.png';
  const song = { kind: 'music', channel: 'music', media_url: 'https://a.test/night.wav' };
  // This feed never answers. If opening waited for the siblings, the seed would still be null
  // below.
  server.responders.set(DISCOVER_FEED_PATH, () => new Promise(() => undefined));
  await openLink('cnt_5', song);
  // The address is a sound and not a picture, so there is no cover as long as no feed is at hand.
  expect(currentContentSeed()).toEqual({ id: 'cnt_5', title: 'Harbour' });
  server.answer(DISCOVER_FEED_PATH, { items: [{ id: 'cnt_5', title: 'Night', cover_url: cover }] });
  await fetchDiscoverFeedById('music');
  await openLink('cnt_5', song);
  expect(currentContentSeed()?.cover).toBe(cover);
});

test('a piece opens over no screen that the user has gone to meanwhile', async () => {
  // Both route changes happen before the answer is there, while the link still listens. Going to
  // Explore is expected and doesn't count; going on to another screen does.
  server.responders.set(`${DISCOVER_CONTENT_PATH}/cnt_6`, async () => {
    clearStageOnRouteChange('/explore');
    clearStageOnRouteChange('/today');
    return { body: { content_id: 'cnt_6', title: 'Harbour' } };
  });
  // Called directly, since `openLink` would set its own answer for this path.
  openContentById('cnt_6');
  for (let turn = 0; turn < 4; turn += 1) await settle();
  expect(currentContentSeed()).toBeNull();
});

test('pieces of blocked creators and hidden ones are none to step through', async () => {
  const items = [
    { id: 'a', title: 'a', author: 'spammer' },
    { id: 'b', title: 'b' },
    { id: 'cnt_4', title: 'c', author: 'spammer' },
    { id: 'd', title: 'd' },
  ];
  // The first row falls out by its creator and the second by its id. `cnt_4` stays although its
  // creator is blocked, because the piece that was asked for is kept in its own queue.
  server.answer(DISCOVER_FEED_PATH, { items });
  await blockCreator('spammer', '');
  await hideDiscoverItem('b');
  await openLink('cnt_4', { kind: 'article', channel: 'theater' });
  for (let turn = 0; turn < 4; turn += 1) await settle();
  expect(currentContentQueue().map(({ id }) => id)).toEqual(['cnt_4', 'd']);
});

test('a link to an app runs its page', async () => {
  await openLink('cnt_2', {
    kind: 'app',
    media_url: 'https://a.test/apps/0a/app_0a1b2c3d4e/v1/index.html',
  });
  expect(currentOverlay()).toBeNull();
  expect(currentAddress()).toContain('app_0a1b2c3d4e');
});

test('a link that leads nowhere says so, and one without an id only opens Explore', async () => {
  openContentById('cnt_3');
  await settle();
  await settle();
  openContentById(' ');
  await settle();
  // Just one toast: the missing piece raises it, and the blank id asks for nothing.
  expect(toasts()).toEqual(['This content can’t be opened right now']);
  expect(currentAddress()).toBe('/explore');
});

test('a channel waits for the screen, and is asked for once', () => {
  openDiscoverChannel(' Music ');
  expect(currentAddress()).toBe('/explore?channel=recommend');
  openDiscoverChannel(' music ');
  // The name is trimmed and in lower case. Two requests leave one pending channel, and the first
  // read takes it away.
  expect([consumePendingExploreChannel(), consumePendingExploreChannel()]).toEqual(['music', null]);
  const heard: string[] = [];
  const leave = subscribeExploreChannel((channel) => heard.push(channel));
  openDiscoverChannel('apps');
  leave();
  expect(heard).toEqual(['apps']);
  // A channel that a subscriber has heard is not left pending as well.
  expect(consumePendingExploreChannel()).toBeNull();
});
