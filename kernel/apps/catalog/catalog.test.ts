/*
 * Runs the catalog against a fake server and checks what callers and subscribed views get to see.
 * The tests cover how answers are read, how server lists and starter apps are merged, what
 * outlives a restart, and how stars and own apps reach lists that are already loaded. Several
 * change the server's answer between two steps, so that a result shows whether it came from memory
 * or from a new request. Where work goes on without being awaited, they let it settle before they
 * look.
 */
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { clearSession } from '@/kernel/session/session-store';
import { endApp } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import {
  createAndPublishMicroApp,
  fetchCatalogApps,
  getCachedCatalogApps,
  getCatalogApp,
  listCatalogApps,
  setFavorite,
} from './catalog';
import { catalogApps } from './catalog-lists';

/**
 * The length of the featured list while no server app adds to it; one further app makes it ALL +
 * 1.
 */
const ALL = 76;
/**
 * Answers are registered under the whole path with its query, so scope and limit must match what
 * the catalog asks for.
 */
const list = (scope: string) => `${CATALOG_PATH}?scope=${scope}&limit=100`;
const ids = (apps: readonly { appId: string }[] | null) => apps?.map(({ appId }) => appId);
/**
 * Without a title the id serves as one, which keeps the titles of different records apart.
 */
const record = (app_id: string, title = app_id) => ({ app_id, title });

// The fields in the second column are laid over a plain record of app_x, and the third names just
// what must come out of them.
test.each([
  ['an id in white space', { app_id: ' app_tips ' }, { appId: 'app_tips' }],
  ['a name', { title: ' ', name: 'Tips' }, { title: 'Tips' }],
  ['words for what it is', { title: '记账小程序' }, { title: '记账' }],
  ['nothing but such words', { title: '小程序' }, { title: '小程序' }],
  ['a former id', { app_id: 'shelf.starter.chess' }, { appId: 'app_dw_u_374127be41' }],
  ['a former id of its own', { app_id: 'shelf.starter.tea' }, { appId: 'app_tea' }],
  [
    'a page below the apps',
    { cdn_url: '/apps/0a/x/' },
    { cdnUrl: expect.stringMatching(/^https:/) },
  ],
  ['a page of the run host', { open_url: 'https://a.example/run?tenant=x' }, { cdnUrl: undefined }],
  ['a page that runs code', { cdn_url: 'javascript:alert(1)' }, { cdnUrl: undefined }],
  ['an unknown state', { availability: 'soon' }, { availability: 'unavailable' }],
])('an app with %s', async (_, fields, read) => {
  server.answer(`${CATALOG_PATH}/app_x`, { ok: true, data: { ...record('app_x'), ...fields } });
  const app = await getCatalogApp('app_x');
  // A missing cdnUrl is filled in as undefined, because toMatchObject wants the key to exist even
  // where undefined is expected.
  expect({ cdnUrl: undefined, ...app }).toMatchObject(read);
});

test('the starter apps follow what the server features, which no refused answer wipes out', async () => {
  const read = () => listCatalogApps('featured', { forceRefresh: true });
  expect(await read()).toHaveLength(ALL);
  // Of these four only app_a may lengthen the list: app_b has the same title but for capitals, and
  // the last two are no usable apps.
  const items = [record('app_a', 'Tips'), record('app_b', 'TIPS'), record('no id'), null];
  server.answer(list('featured'), { ok: true, data: { items } });
  expect(ids(await read())?.slice(0, 2)).toEqual(['app_a', expect.not.stringMatching('app_b')]);
  // A bare array, a refusal with an empty list, and items that are no list: none of them may
  // replace the list from before.
  for (const refusal of [items, { ok: false, data: { items: [] } }, { items: 'none' }]) {
    server.answer(list('featured'), refusal);
    expect(await read()).toHaveLength(ALL + 1);
  }
  // Even a well-formed empty answer leaves the featured apps standing, unlike one for the
  // favorites.
  server.answer(list('featured'), { items: [] });
  expect(await read()).toHaveLength(ALL + 1);
});

test('a start without a server shows what was featured last', async () => {
  server.answer(list('featured'), { items: [record('app_last')] });
  await fetchCatalogApps('featured', { forceRefresh: true });
  // Gives the stored copy time to be written before the app ends.
  await settle();
  server.reset();
  endApp();
  // Required only after the end of the app, since the import at the top still belongs to the run
  // before.
  const next: typeof import('./catalog') = require('./catalog');
  // The first look comes before storage has been read, so only the starter apps are there;
  // app_last follows once that has settled.
  expect(next.getCachedCatalogApps()).toHaveLength(ALL);
  await settle();
  expect(next.getCachedCatalogApps()?.[0]?.appId).toBe('app_last');
});

test("an account's apps never reach the next one, however late they come", async () => {
  // Holds the requests open, so that the test decides when each one is answered.
  const answers: ((items: unknown[]) => void)[] = [];
  server.responders.set(
    list('mine'),
    () => new Promise((resolve) => answers.push((items) => resolve({ body: { items } }))),
  );
  // Signed out, this must end without a request: the responder would leave it waiting for good.
  expect(await fetchCatalogApps('mine')).toEqual([]);
  signInAs('ana');
  const hers = fetchCatalogApps('mine');
  // Lets her request reach the server before the account changes, which makes answers[0] hers and
  // answers[1] his.
  await settle();
  signInAs('ben');
  const his = fetchCatalogApps('mine');
  await settle();
  answers[0]?.([record('app_hers')]);
  answers[1]?.([record('app_his')]);
  // Her call still ends, but with an empty list, although the server did send app_hers.
  expect([await hers, ids(await his)]).toEqual([[], ['app_his']]);
  expect(ids(getCachedCatalogApps('mine'))).toEqual(['app_his']);
  clearSession();
  expect(getCachedCatalogApps('mine')).toBeNull();
});

test('a search asks the server, and shows all when nothing matches', async () => {
  server.answer(CATALOG_PATH, { items: [record('app_a', 'Tea timer')] });
  expect(ids(await listCatalogApps('featured', { q: ' TEA t' }))).toEqual(['app_a']);
  // The search words go out trimmed but with their capitals, and the space becomes a plus.
  expect(server.received.at(-1)?.path).toContain('q=TEA+t');
  expect(await listCatalogApps('featured', { q: 'zebra' })).toHaveLength(ALL + 1);
  const asked = server.received.length;
  // Neither 129 characters nor a line break is worth a request, as the unchanged count below
  // shows.
  expect(await listCatalogApps('featured', { q: 'x'.repeat(129) })).toEqual([]);
  expect(await listCatalogApps('featured', { q: 'a\nb' })).toEqual([]);
  expect(server.received).toHaveLength(asked);
});

// An empty body counts as a yes. A body that says something must not contradict the star or name
// another app.
test.each([
  ['nothing', '', true],
  ['the star', { ok: true, data: { app_id: 'app_a', is_favorite: true } }, true],
  ['no star', { is_favorite: false }, false],
  ['another app', { app_id: 'app_b', is_favorite: true }, false],
  ['no app', { app_id: null, is_favorite: true }, false],
  ['a refusal', { ok: false }, false],
])('a star that is answered with %s', async (_, body, confirmed) => {
  signInAs('ana');
  server.answer(`${CATALOG_PATH}/app_a/favorite`, body);
  // A star that was not confirmed may come back as null, which reads as false here.
  expect((await setFavorite('app_a', true))?.favorite ?? false).toBe(confirmed);
});

test('a confirmed star shows in every list at once, and to nobody else', async () => {
  signInAs('ana');
  server.answer(list('featured'), { items: [record('app_a'), record('app_b')] });
  server.answer(list('favorites'), { items: [record('app_a')] });
  await Promise.all([fetchCatalogApps(), fetchCatalogApps('favorites')]);
  const shown = { favorites: [] as unknown[], featured: [] as unknown[] };
  for (const scope of ['favorites', 'featured'] as const) {
    // The views subscribe once and are never asked again, so what they hold at the end was told to
    // them by changes alone.
    catalogApps(scope).subscribe((apps) => {
      shown[scope] = (apps ?? []).flatMap(({ appId, favorite }) => (favorite ? appId : []));
    });
  }
  // First app_b joins app_a among the favorites, then app_a leaves, so both adding and removing
  // are seen.
  for (const [id, star] of [
    ['app_b', true],
    ['app_a', false],
  ] as const) {
    server.answer(`${CATALOG_PATH}/${id}/favorite`, '');
    await setFavorite(id, star);
  }
  expect(shown).toEqual({ favorites: ['app_b'], featured: ['app_b'] });
  // The server would still answer with app_a here, so app_b can only come from the list in memory.
  expect(ids(await fetchCatalogApps('favorites'))).toEqual(['app_b']);
  // An empty list from the server is valid too: the last favorite may have been removed.
  server.answer(list('favorites'), { items: [] });
  await fetchCatalogApps('favorites', { forceRefresh: true });
  expect(await fetchCatalogApps('favorites')).toEqual([]);
  // The subscription outlives the change of account and has to hear that the stars are gone.
  signInAs('ben');
  expect(shown.featured).toEqual([]);
});

// No other list holds app_f, so once its star is removed the app must be remembered elsewhere for
// the star to bring it back.
test('an app that only the favourites list comes back with its star, among the hits of a search too', async () => {
  signInAs('cleo');
  const hits = `${list('favorites')}&q=tea`;
  for (const path of [list('favorites'), hits]) {
    server.answer(path, { items: [record('app_f', 'Tea')] });
  }
  await Promise.all([fetchCatalogApps('favorites'), fetchCatalogApps('favorites', { q: 'tea' })]);
  // Reads the plain list and the one for "tea" without asking the server.
  const listed = () => ['', 'tea'].map((q) => ids(catalogApps('favorites', q).get()));
  server.answer(`${CATALOG_PATH}/app_f/favorite`, '');
  await setFavorite('app_f', false);
  expect(listed()).toEqual([[], []]);
  await setFavorite('app_f', true);
  expect(listed()).toEqual([['app_f'], ['app_f']]);
});

test('an app that an account has made is missing in no list of its own', async () => {
  signInAs('ana');
  server.answer(list('mine'), { items: [record('app_a')] });
  await fetchCatalogApps('mine');
  // Set before the app is made: app_new can only appear if the list is asked for again afterwards.
  server.answer(list('mine'), { items: [record('app_new'), record('app_a')] });
  await createAndPublishMicroApp({ name: 'Tea', prompt: 'A tea timer' }, 'k1');
  // The list must be up to date without another request from the screen that shows it.
  await settle();
  expect(ids(catalogApps('mine').get())).toEqual(['app_new', 'app_a']);
});

// The starred app is in no answer of the server, so its star has to be laid over the starter apps.
test('an app that comes with this one shows its star too, now and after a start', async () => {
  const { LINEAGE_BOOK, TICK_LIST } = STARTER_APP_IDS;
  const starred = () => ids(getCachedCatalogApps()?.filter(({ favorite }) => favorite) ?? null);
  signInAs('ana');
  server.answer(`${CATALOG_PATH}/${TICK_LIST}/favorite`, '');
  await setFavorite(TICK_LIST, true);
  expect(starred()).toEqual([TICK_LIST]);
  // The loaded favorites replace the stars known so far: TICK_LIST is missing from them and loses
  // its star, LINEAGE_BOOK gains one.
  server.answer(list('favorites'), { items: [record(LINEAGE_BOOK)] });
  await fetchCatalogApps('favorites');
  expect(starred()).toEqual([LINEAGE_BOOK]);
  signInAs('ben');
  expect(starred()).toEqual([]);
});
