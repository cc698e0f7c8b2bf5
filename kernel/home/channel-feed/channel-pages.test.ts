/*
 * Drives the paging hook with a fake source and looks at the rows it gives. `openFeed` renders the
 * hook with 25 cards at hand, while each test decides what the server answers. Its helpers play
 * the user: `pull` changes the reload key, and `end` reaches the end of the list.
 */
import { act } from '@testing-library/react-native';
import { hiddenItems, hideDiscoverItem } from '@/kernel/explore/kept/hidden-items';
import { tellConnection } from '@/testing/fake-connection';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { useChannelPages } from './use-channel-pages';

/**
 * The ids are the same in every batch, so only another title or count makes cards differ.
 */
const cards = (count: number, title = 'T') =>
  Array.from({ length: count }, (_, index) => ({ id: `c${index}`, title, body: '', tag: '' }));
const tab = { id: 'recommend', label: 'For you' };

async function openFeed(loadCards: jest.Mock) {
  const source = { cardsAtHand: () => cards(25), loadCards };
  const { result, rerender } = await renderHookInApp(
    (reloadKey: number) => useChannelPages(tab, source, [], reloadKey),
    { initialProps: 0 },
  );
  await pass(10);
  return {
    async pull() {
      await rerender(1);
      await pass(10);
    },
    count: () => result.current.rows?.length,
    first: () => result.current.rows?.[0]?.title,
    async end() {
      await act(async () => {
        result.current.onEndReached();
        // A list can report its end twice in a row. The second call must add no page, though no
        // new render has happened yet.
        result.current.onEndReached();
      });
      // Longer than the pause of 100 ms before known cards are added.
      await pass(150);
    },
  };
}

test('ten more cards at each end, then as many as the server has', async () => {
  const load = jest.fn().mockResolvedValue(cards(25));
  const feed = await openFeed(load);
  expect(feed.count()).toBe(10);
  await feed.end();
  expect([feed.count(), load.mock.calls.length]).toEqual([20, 1]);
  await feed.end();
  load.mockResolvedValue(cards(35));
  // Now 30 may be shown but only 25 are known, so the server is asked for 30 + 10 = 40 and has 35.
  await feed.end();
  expect(feed.count()).toBe(35);
  expect(load.mock.lastCall?.[3]).toBe(40);
  await feed.end();
  // The end before this one asked for 50 and got no more than 35, so the channel is done and this
  // one asks nothing.
  await feed.end();
  expect(load).toHaveBeenCalledTimes(3);
});

test('cards that say something new take the place of as many old ones', async () => {
  const feed = await openFeed(jest.fn().mockResolvedValue(cards(25, 'Neu')));
  expect(feed.first()).toBe('Neu');
});

test('a pull asks for the cards again', async () => {
  const load = jest.fn().mockResolvedValue(cards(25, 'Old'));
  const feed = await openFeed(load);
  load.mockResolvedValue(cards(25, 'New'));
  await feed.pull();
  expect(feed.first()).toBe('New');
});

test('the last page is not one that was asked for without a connection', async () => {
  const load = jest.fn().mockResolvedValue(null);
  const feed = await openFeed(load);
  for (let page = 0; page < 5; page++) await feed.end();
  // One load on opening and one at the third end. The null marks the channel as done, so the last
  // two ends ask nothing.
  expect(load).toHaveBeenCalledTimes(2);
  load.mockResolvedValue(cards(35));
  await act(async () => {
    tellConnection(false);
    tellConnection(true);
  });
  await feed.end();
  expect(feed.count()).toBe(35);
});

test('a hidden card is none, and counts for none', async () => {
  await hiddenItems.load();
  await hideDiscoverItem('c0', 'T');
  const feed = await openFeed(jest.fn().mockResolvedValue(null));
  // Hidden cards are taken out before the page is cut, so the first page is still full.
  expect(feed.count()).toBe(10);
});
