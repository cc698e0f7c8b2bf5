/*
 * Runs the three hooks behind the market screen, each on its own: the search, the open shelf and
 * the layout of its apps. The address and the device store are fakes, so a test can compare what a
 * hook returns with what it has written there. `pass` moves the time on, which the search needs
 * for its pause.
 */
import { act } from '@testing-library/react-native';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { device } from '@/testing/fake-device';
import { currentAddress } from '@/testing/fake-router';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { useMarketScopeLane } from './use-scope-lane';
import { useMarketSearchLane } from './use-search-lane';
import { useMarketShelfLane } from './use-shelf-lane';

/**
 * The number goes into the id, so that the expectations below can name an app by its place.
 */
const app = (number: number, availability: CatalogApp['availability'] = 'available') => ({
  ...{ appId: `app_n${number}`, title: `App ${number}`, subtitle: '', iconUrl: '', kindLabel: '' },
  ...{ domainLabel: '', favorite: false, pinned: false, availability },
});
const apps = (count: number) => Array.from({ length: count }, (_, at) => app(at));

test('the search follows the typing after a pause, and at once what is chosen', async () => {
  const { result } = await renderHookInApp(useMarketSearchLane, { address: '/market?q=tea' });
  const lane = () => [result.current.query, result.current.search];
  expect(lane()).toEqual(['tea', 'tea']);
  await act(() => result.current.setQuery(' tea t'));
  // The pause is 260 ms: after 200 the search still stands at the old term, and 100 more carry it
  // past.
  await pass(200);
  expect(lane()).toEqual([' tea t', 'tea']);
  await pass(100);
  expect([...lane(), currentAddress()]).toEqual([' tea t', 'tea t', '/market?q=tea+t']);

  // This text never gets its pause. Emptying the field drops its timer, and the long wait below
  // shows that it does not come back.
  await act(() => result.current.setQuery('tea ti'));
  await act(() => {
    result.current.setQuery('');
    result.current.setSearch('');
  });
  await pass(1000);
  expect([...lane(), currentAddress()]).toEqual(['', '', '/market']);
});

test('the shelf that is chosen stands in the address and is kept', async () => {
  const { result } = await renderHookInApp(useMarketScopeLane, { address: '/market?scope=pinned' });
  expect(result.current.scope).toBe('mine');
  await act(() => result.current.moveScope('recent'));
  await pass(0);
  expect(result.current.scope).toBe('recent');
  expect(currentAddress()).toContain('scope=recent');
  expect(device.values.get('orvanta.market.scope.guest')).toBe('recent');
});

test('a shelf grows step by step, and is as long as before for who comes back to it', async () => {
  // Of the 33 entries, the two that do not run and the second `app_n3` fall away while
  // `runnableOnly` is set. That leaves 30: 6 tiles, 10 cards and 14 waiting.
  const waiting = [app(100, 'unavailable'), app(101, 'update_required')];
  const live = [...waiting, ...apps(30), app(3)];
  const { result, rerender } = await renderHookInApp(
    ({ shelfKey, runnableOnly }: { shelfKey: string; runnableOnly: boolean }) =>
      useMarketShelfLane({ live, shelfKey, runnableOnly, browsing: false, handlers: {} }),
    { initialProps: { shelfKey: 'a', runnableOnly: true } },
  );
  const counts = () => {
    const { tiles, feed, left } = result.current;
    return [tiles.length, feed.length, left];
  };
  expect(counts()).toEqual([6, 10, 14]);
  let next: CatalogApp | null = null;
  // `app_n15` is the last of the 16 apps shown, so the one after it is only found because the
  // shelf grows by a page in the same step.
  await act(() => {
    next = result.current.openNext('app_n15');
  });
  expect(next).toMatchObject({ appId: 'app_n16' });
  expect(counts()).toEqual([6, 20, 4]);
  // Shelf "b" has no size of its own yet and starts with one page. Back on "a" the 20 cards are
  // still there, and 6 are left, as the two that do not run now count: 6 + 20 + 6 = 32.
  await rerender({ shelfKey: 'b', runnableOnly: true });
  expect(counts()).toEqual([6, 10, 14]);
  await rerender({ shelfKey: 'a', runnableOnly: false });
  expect(counts()).toEqual([6, 20, 6]);
  await act(() => result.current.grow());
  // What does not run yet comes last.
  expect(result.current.feed.slice(-2).map(({ hint }) => hint)).toEqual([
    'Being prepared',
    'Update ready',
  ]);
  // The last app of the whole shelf, so that nothing can follow it.
  await act(() => {
    next = result.current.openNext('app_n101');
  });
  expect(next).toBeNull();
});

test('who only looks around is never shown an empty shelf', async () => {
  const { result } = await renderHookInApp(() =>
    useMarketShelfLane({
      live: [app(1, 'unavailable')],
      shelfKey: 'a',
      runnableOnly: true,
      browsing: true,
      handlers: {},
    }),
  );
  // The only app does not run and is filtered out, so the showcase tiles take its place.
  expect(result.current.tiles.map(({ id }) => id)).toEqual(['runtime', 'studio', 'lab', 'hub']);
});
