/*
 * Tests how the favorites rows are joined from two sources: the server's favorites list and the
 * rows this device keeps per account. Each test first puts stored rows and server answers in
 * place, then calls `loadFavorites`, and reads the joined result through `shown`. The tests use
 * different user names, so that the rows kept for one do not turn up in another.
 */
import { setFavorite } from '@/kernel/apps/catalog/catalog';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { appRows } from './app-rows';
import { favoriteRows, loadFavorites, SHOWCASE_FAVORITE_IDS, starKeeper } from './favorites-store';
import { recordRecentOpen } from './recent-opens';
import { rowsInTab } from './search-row';

const STARS = `${CATALOG_PATH}?scope=favorites&limit=100`;
const { TICK_LIST } = STARTER_APP_IDS;

/**
 * A kept row with the four texts that `readRow` demands. It carries no `synced` unless `more` adds
 * it, and so counts as a star that the server has never confirmed.
 */
const stored = (id: string, appId: string, more = {}) => ({
  ...{ id, appId, title: id, subtitle: '', bucket: 'favorite', starred: true },
  ...more,
});

function keep(user: string, ...rows: unknown[]) {
  device.values.set(`orvanta.favorites.u.${user}`, JSON.stringify(rows));
}

/** The platform's list, and its answers to stars. */
function answerStars(...apps: string[]) {
  // The list is fixed by the call and does not follow a later press, so another load would bring
  // back the stars it started with.
  const items = () => apps.map((app_id) => ({ app_id, title: `T ${app_id}`, is_favorite: true }));
  server.responders.set(STARS, () => ({ body: { items: items() } }));
  return {
    async press(appId: string, favorite: boolean) {
      const address = `${CATALOG_PATH}/${appId}/favorite`;
      server.answer(address, { data: { app_id: appId, is_favorite: favorite } });
      // This has to come before the request, because `starKeeper` notes the account and the known
      // row at the moment it is called.
      const keepStar = starKeeper(appId);
      await setFavorite(appId, favorite);
      await keepStar(favorite);
    },
  };
}

const shown = () =>
  (favoriteRows.get() ?? []).map(({ appId, starred }) => `${starred ? '*' : ''}${appId}`);

test("the account's stars stand before those that only the device knows; no sample is among them", async () => {
  // `readRow` drops this row for its id, whatever its `appId` is, and drops the broken one because
  // its texts are missing.
  const sample = stored(SHOWCASE_FAVORITE_IDS[0] ?? '', 'app_sample');
  keep('ana', stored('x', 'app_b'), stored('y', 'app_old'), sample, { id: 'broken' });
  signInAs('ana');
  answerStars('app_a', 'app_b', TICK_LIST);
  await loadFavorites();
  // `app_b` is in both sources and is shown once, from the server's list. `app_old` is missing
  // from that list but keeps its star, as it was never synced.
  expect(shown()).toEqual(['*app_a', '*app_b', `*${TICK_LIST}`, '*app_old']);
  // The server may know no more of it than its id.
  expect(favoriteRows.get()?.[2]?.title).toBe('Daily Checklist');
});

test('a star shows at once, and one that was taken off stays among the last apps', async () => {
  signInAs('bea');
  const { press } = answerStars('app_a');
  await loadFavorites();
  await press(TICK_LIST, true);
  // Kept rows stand behind listed ones, so the first place shows that the remembered server list
  // took in the new star too.
  expect(shown()).toEqual([`*${TICK_LIST}`, '*app_a']);
  await press('app_a', false);
  expect(shown()).toEqual([`*${TICK_LIST}`, 'app_a']);
  expect(rowsInTab(favoriteRows.get() ?? [], 'recent')).toMatchObject([{ appId: 'app_a' }]);
});

test('a star that another device has taken off does not come back from this one', async () => {
  keep('cleo', stored('x', 'app_x', { synced: true }), stored('y', 'app_y'));
  signInAs('cleo');
  await loadFavorites();
  // Without an answer the device is all there is to go by.
  expect(shown()).toEqual(['*app_x', '*app_y']);
  answerStars('app_z');
  await loadFavorites();
  // The list of one app counts as whole, so the synced `app_x` loses its star, while the
  // unconfirmed `app_y` keeps it.
  expect(shown()).toEqual(['*app_z', 'app_x', '*app_y']);
});

test('a star that is confirmed after the account has changed is kept for who pressed it', async () => {
  signInAs('dora');
  // The app must be known by now: after the change of account `starKeeper` looks up no row, and
  // without one nothing is stored.
  const keepStar = starKeeper(TICK_LIST);
  signInAs('emil');
  await keepStar(true);
  await settle();
  expect(device.values.get('orvanta.favorites.u.dora')).toContain(TICK_LIST);
  expect(device.values.has('orvanta.favorites.u.emil')).toBe(false);
});

test('an app that is starred and was opened lately stands once in each tab', async () => {
  signInAs('fay');
  answerStars(TICK_LIST);
  const leave = appRows.subscribe(() => undefined);
  await recordRecentOpen({ appId: TICK_LIST, title: 'Daily Checklist' });
  await recordRecentOpen({ appId: 'app_tips', title: 'Tips' });
  await loadFavorites();
  const tab = (name: 'favorite' | 'recent') =>
    rowsInTab(appRows.get(), name).map(({ appId, starred }) => [appId, starred]);
  expect(tab('favorite')).toEqual([[TICK_LIST, true]]);
  // The app opened last comes first, and the starred one keeps its star in this tab too.
  expect(tab('recent')).toEqual([
    ['app_tips', false],
    [TICK_LIST, true],
  ]);
  leave();
  clearSession();
});
