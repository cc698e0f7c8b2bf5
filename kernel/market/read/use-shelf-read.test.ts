/*
 * Mounts the shelf hook in a rendered app against a fake server and checks what it reports while
 * reads fail, overlap or are asked for again. Answers are registered under the exact URL that
 * `list` builds, so a read with no answer set for it counts as failed. `look` mounts the hook and
 * returns getters over its current result, and `go` moves the same mounted hook to another shelf
 * or search, which keeps its stored answer. After each change that starts a read, `pass(0)` lets
 * it settle before the state is compared.
 */
import { act } from '@testing-library/react-native';
import { setFavorite } from '@/kernel/apps/catalog/catalog';
import { recordRecentOpen } from '@/kernel/apps/recent-opens';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { clearSession } from '@/kernel/session/session-store';
import type { MarketScope } from '@/kernel/surfaces/links/market-links';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { useMarketShelfRead } from './use-shelf-read';

const record = (app_id: string, title: string) => ({ app_id, title, availability: 'available' });
/**
 * An empty `q` adds no parameter, so `list('mine')` ends in `limit=100`. The term goes in
 * unescaped, so it has to be a plain word such as `zebra`.
 */
const list = (scope: string, q = '') => `${CATALOG_PATH}?scope=${scope}&limit=100${q && `&q=${q}`}`;

async function look(scope: MarketScope, search: string, userId?: string) {
  const { result, rerender } = await renderHookInApp(
    (at: { scope: MarketScope; search: string }) => useMarketShelfRead(at.scope, at.search),
    { initialProps: { scope, search }, userId },
  );
  await pass(0);
  return {
    // A getter, since `result.current` is replaced with each render and a copy taken here would go
    // stale.
    read: () => result.current,
    titles: () => result.current.live?.map(({ title }) => title) ?? null,
    async go(next: MarketScope, term: string) {
      await rerender({ scope: next, search: term });
    },
  };
}

test('a shelf of one’s own is unread, not empty, when the server fails, and a guest has none', async () => {
  const { read, titles, go } = await look('mine', '', 'ana');
  expect([titles(), read().unread]).toEqual([null, true]);
  // The first read had no answer to find. `reload` raises `readEpoch`, which is part of the list's
  // key, so the old failure no longer belongs to the list on show.
  server.answer(list('mine'), { items: [] });
  await act(() => read().reload());
  await pass(0);
  expect([titles(), read().unread]).toEqual([[], false]);
  await go('favorites', '');
  expect(titles()).toBeNull();

  // Being signed out is not counted as a failure, so the guest gets an empty list where ana got
  // null.
  await act(() => clearSession());
  const guest = await look('favorites', '');
  expect([guest.titles(), guest.read().unread]).toEqual([[], false]);
});

test('the apps of the last search stay until those of the next are there', async () => {
  server.answer(list('featured', 'samovar'), { items: [record('app_s1', 'Samovar')] });
  const { read, titles, go } = await look('featured', 'samovar');
  expect([titles(), read().answered]).toEqual([['Samovar'], 'samovar']);

  // Holds the server's reply back: the responder puts its `done` here, and the test ends the read
  // by calling it. It can only be called once the hook has asked.
  let answer = (_: object) => {};
  server.responders.set(list('featured', 'zebra'), () => new Promise((done) => (answer = done)));
  await go('featured', 'zebra');
  await pass(0);
  expect([titles(), read().answered, read().refining]).toEqual([['Samovar'], 'samovar', true]);
  answer({ body: { items: [] } });
  await pass(0);
  expect([titles(), read().answered, read().refining]).toEqual([[], 'zebra', false]);
});

test('only a shelf that was pulled says that it is being read anew, not the next one', async () => {
  server.answer(list('featured'), { items: [record('app_s1', 'Samovar')] });
  const { read, go } = await look('featured', '');
  let answer = (_: object) => {};
  const wait = () => new Promise<object>((done) => (answer = done));
  server.responders.set(list('featured'), wait);
  await act(() => read().onRefresh());
  expect(read().refreshing).toBe(true);
  answer({ body: { items: [] } });
  await pass(0);
  expect(read().refreshing).toBe(false);
  // `byHand` is still true from the pull, but the answer has caught up with `count`, so a read for
  // another term is not shown as a refresh.
  server.responders.set(list('featured', 'tea'), wait);
  await go('featured', 'tea');
  expect(read().refreshing).toBe(false);
});

test('an app that took the place of a retired one shows its star', async () => {
  const { PRESENT_LEDGER: present } = STARTER_APP_IDS;
  server.answer(list('featured'), { items: [record('app_62522246eb', 'Gifts of old')] });
  server.answer(`${CATALOG_PATH}/${present}/favorite`, '');
  const { read } = await look('featured', '', 'ina');
  // Looks under the present id, because `inPresentForm` swaps a retired one before the rows are
  // shown. A missing row gives undefined, which would fail the check for false as well.
  const isStarred = () => read().live?.find(({ appId }) => appId === present)?.favorite;
  expect(isStarred()).toBe(false);
  await act(() => setFavorite(present, true));
  expect(isStarred()).toBe(true);
});

test('what was opened on the device stands in for a list of recent apps', async () => {
  await recordRecentOpen({ appId: 'app_t1', title: 'Tea Timer', iconUrl: 'https://a.example/i' });
  const { read, titles, go } = await look('recent', '');
  expect(titles()).toEqual(['Tea Timer']);
  expect(read().live?.[0]?.subtitle).toBe('Last opened · Just now');
  await go('recent', 'coffee');
  await pass(0);
  expect(titles()).toEqual([]);
});
