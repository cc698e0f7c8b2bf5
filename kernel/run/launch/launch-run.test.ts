/*
 * Runs `launchRun` against a fake server and checks two things: the plan that comes back, and
 * often which paths were asked for on the way. `listed` and `made` set up the catalog entry and
 * the creation job of an app, and `asked` gives the paths that the server received. The cases
 * follow the order in which the launch looks for a page: a given address, the official pages, the
 * catalog, the job, the stored copy and the run host.
 */
import { OFFICIAL_CDN_URL_MAP } from '@/kernel/apps/page/official-pages';
import { setMicroAppCachedHtml } from '@/kernel/apps/page/page-cache';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { launchRun } from './launch-run';
import { SESSION_EXCHANGES_PATH } from './session-exchange';

const RUN = 'https://run.orvanta.example';
const PAGE = 'https://apps.lumekit.example/apps/0a/x/v1/index.html';
const OWN_PAGE = 'https://apps.lumekit.example/apps/0a/app_a/v1/index.html';
const SPEC = '/mobile/runtime/spec';

/**
 * `more` is spread last, so a case can replace the availability as well as add a page.
 */
const listed = (appId: string, more: object = {}) =>
  server.answer(`${CATALOG_PATH}/${appId}`, {
    app_id: appId,
    title: 'Tips',
    availability: 'available',
    ...more,
  });
const made = (jobId: string, more: object = {}) =>
  server.answer(`${CREATION_JOBS_PATH}/${jobId}`, {
    job_id: jobId,
    kind: 'code',
    status: 'completed',
    ...more,
  });
const asked = () => server.received.map(({ path }) => path);

test('no app at all, and ids that name none', async () => {
  expect(await launchRun()).toMatchObject({ kind: 'chrome', appId: null });
  // An empty id is not a missing one: only null or undefined leads to the `chrome` plan.
  // `constructor` is a name that plain objects inherit, so a lookup in an object literal would
  // seem to know it.
  for (const id of ['', 'not an id', 'demo.kernel', 'constructor']) {
    const plan = await launchRun(id);
    expect(plan).toMatchObject({ kind: 'host', url: '', handshake: { appId: 'demo.kernel' } });
  }
  expect(asked()).toEqual([]);
});

// The columns are the given id, the given address, and the app and page expected in the plan. A
// single space still counts as an address, so the catalog is not asked and the page is ''. The
// data address only mentions a run page in its text, and must not turn `app_a` into `app_b`.
test.each([
  ['app_a', OWN_PAGE, 'app_a', OWN_PAGE],
  [undefined, `${RUN}/run/shelf.notes?x=1`, 'shelf.notes', `${RUN}/run/shelf.notes?x=1`],
  [undefined, PAGE, 'demo.test', PAGE],
  ['app_a', ' ', 'app_a', ''],
  ['app_a', `data:text/html,${RUN}/run/app_b`, 'app_a', ''],
])('the app %j with the page %j waits for no server', async (id, address, appId, url) => {
  const plan = await launchRun(id, address);
  // Stays '' for an empty page, which is what `hostPage` gives when there is no origin; `new
  // URL('')` would throw.
  const hostAudience = url && new URL(url).origin;
  expect(plan).toMatchObject({ kind: 'host', appId, url, hostAudience, handshake: { appId } });
  expect(asked()).toEqual([]);
});

test('an official page wins over what the catalog says, and is not held up by it', async () => {
  const [id = '', url] = [...OFFICIAL_CDN_URL_MAP][0] ?? [];
  // This entry names a different page, so the expected address can't have come from the catalog.
  listed(id, { cdn_url: PAGE });
  expect(await launchRun(id)).toMatchObject({ kind: 'host', appId: id, url });
  expect(asked()).toEqual([]);
});

// The columns are the case, the id, the catalog entry, the job and the expected page. An
// unavailable entry is not offered, yet `launchMadeApp` still uses its page. `app_compass` opens
// built in, with the address '', unless an offered entry has a page for it.
test.each([
  ['offered', 'app_a1', { cdn_url: PAGE }, null, PAGE],
  ['listed alone', 'app_a1', { cdn_url: PAGE, availability: 'unavailable' }, null, PAGE],
  ['only made', 'app_a1', null, { job_id: 'a1', app_id: 'app_a1', open_url: PAGE }, PAGE],
  ['unknown', 'app_a1', null, null, ''],
  ['built in', 'app_compass', {}, null, ''],
  ['built in and hosted', 'app_compass', { cdn_url: PAGE }, null, PAGE],
])('the page of an app that is %s', async (_, id, entry, job, url) => {
  signInAs('ana');
  if (entry) listed(id, entry);
  if (job) made(id, job);
  expect(await launchRun(id)).toMatchObject({ kind: 'host', appId: id, url });
  // No path may be asked for twice in one launch, even though the job and the catalog are read
  // side by side.
  expect(new Set(asked()).size).toBe(asked().length);
});

test('without a network an app has the address that it was last loaded from', async () => {
  setMicroAppCachedHtml('app_kept', PAGE, '<html></html>');
  expect(await launchRun('app_kept')).toMatchObject({ kind: 'host', appId: 'app_kept', url: PAGE });
});

test('a made app has its words from its job, and its page from wherever there is one', async () => {
  signInAs('ana');
  // This job has no page, so the first launch can only find one in the catalog entry, although
  // that entry is unavailable.
  made('tips', { artifact: { title: 'Tip Splitter' } });
  listed('daraz_tips', { cdn_url: PAGE, availability: 'unavailable' });
  expect(await launchRun('daraz_tips')).toMatchObject({ url: PAGE });
  made('tips', { artifact: { title: 'Tip Splitter', media_url: PAGE } });
  // The catalog entry is titled `Tips` and is unavailable, so these words must come from the job.
  expect(await launchRun('daraz_tips')).toMatchObject({
    url: PAGE,
    catalog: { title: 'Tip Splitter', availability: 'available' },
  });
});

describe('an app of the run host', () => {
  const exchange = (appId: string) =>
    server.answer(SESSION_EXCHANGES_PATH, {
      exchange_id: 'ex1',
      proof: 'pf1',
      expires_at: '2099-01-01T00:00:00Z',
      consume_url: `${RUN}/mobile/session/consume`,
      run_path: `/run/${appId}`,
    });

  test('takes over the session of its user', async () => {
    signInAs('ana');
    exchange('shelf.notes');
    expect(await launchRun('shelf.notes')).toMatchObject({
      kind: 'consume',
      url: `${RUN}/run/shelf.notes`,
      hostAudience: RUN,
      source: { uri: `${RUN}/mobile/session/consume` },
    });
    // Ids that begin with `shelf.` skip the probe in `launchOnRunHost`.
    expect(asked().some((path) => path.startsWith(SPEC))).toBe(false);
  });

  test('runs without one for a guest, and where the exchange is for another app', async () => {
    const plain = { kind: 'host', url: `${RUN}/run/shelf.notes` };
    expect(await launchRun('shelf.notes')).toMatchObject(plain);
    signInAs('ana');
    // Its run path is `/run/shelf.other`, so `buildConsumeSource` gives null and the plain plan is
    // kept.
    exchange('shelf.other');
    expect(await launchRun('shelf.notes')).toMatchObject(plain);
  });

  // A takedown needs both a refusal and a telling message. A 500 with `Try later` lacks the words,
  // a null message gives no reason, and a 200 counts as served although its message contains
  // `disabled`.
  test.each([
    [410, { message: ' This app was Delisted ' }, 'unavailable'],
    [410, { message: '该应用已下架' }, 'unavailable'],
    [500, { message: 'Try later' }, 'host'],
    [410, { message: null }, 'host'],
    [200, { message: 'not disabled' }, 'host'],
  ])('that answers %s %j is %s', async (status, body, kind) => {
    server.answer(SPEC, body, status);
    const plan = await launchRun('demo.tips');
    expect(plan.kind).toBe(kind);
    if (plan.kind === 'unavailable') expect(plan.reason).toBe(String(body.message).trim());
    expect(server.received.find(({ path }) => path.startsWith(SPEC))?.headers).toEqual({});
  });

  test('that says nothing for a second runs', async () => {
    server.responders.set(SPEC, () => new Promise(() => {}));
    const plan = launchRun('demo.tips');
    // Moves the fake clock to the probe's limit of 1000 ms. The plan is awaited only afterwards,
    // since awaiting it first would wait for an answer that never comes.
    await jest.advanceTimersByTimeAsync(1000);
    expect((await plan).kind).toBe('host');
  });
});
