/*
 * Checks how the plan of a run turns into an app id and a page source, and where that page may go
 * afterwards. A plan goes through `readRunTarget` first, whose id and url `chooseRunPage` then
 * works with, while `mayOpenPage` reads the target from the plan by itself. The html of improved
 * and earlier pages is handed in as plain strings, so no page is fetched.
 */
import { chooseRunPage, mayOpenPage, type RunPagePlan, readRunTarget } from './page-source';

const HOSTS = ['apps.example'];
const PAGE = 'https://apps.example/run/app_tips';
const plan = (fields: Partial<RunPagePlan>): RunPagePlan => ({
  uri: PAGE,
  allowedHosts: HOSTS,
  ...fields,
});

// A given id wins once it is trimmed. After it come the fallback address, the address and the
// form, in this order. "daraz_reader" holds no mark such as "app_id=", but counts as an id because
// of how it begins.
test.each<[string, Partial<RunPagePlan>, string]>([
  ['its own id', { appId: ' app_own ' }, 'app_own'],
  ['the page without a session', { uri: '', fallbackUri: PAGE }, 'app_tips'],
  ['the page', {}, 'app_tips'],
  ['the form', { uri: 'https://apps.example/consume', form: 'proof=1&app_id=app_f' }, 'app_f'],
  ['the tenant', { uri: 'https://apps.example/?x=1&tenant_id=shelf.t' }, 'shelf.t'],
  ['an id in place of an address', { uri: 'daraz_reader' }, 'daraz_reader'],
  ['nothing', { uri: 'https://apps.example/' }, ''],
])('the app is known by %s', (_, fields, appId) => {
  expect(readRunTarget(plan(fields)).appId).toBe(appId);
});

test('pages that belong to no app keep their things apart, and the versions of one together', () => {
  const folder = 'https://apps.example/users/5f';
  const idOf = (uri: string) => readRunTarget(plan({ appId: 'demo.test', uri })).appId;
  // The cut takes "/v1/index.html" off, so the host and "/users/5f/u_1/app_2" make the name, and
  // v2 leaves the same. "a" is no version, so it stays in the folder and gives another id.
  const mine = idOf(`${folder}/u_1/app_2/v1/index.html`);
  expect(mine).toMatch(/^demo\.test\.[a-z\d-]+$/);
  expect(idOf(`${folder}/u_1/app_2/v2/index.html?title=x`)).toBe(mine);
  for (const other of [
    'u_1/app_3/v1/index.html',
    'u_2/app_2/v1/index.html',
    'u_1/app_2/a/index.html',
    // A host that reads the signs would serve somebody else's page here.
    'u_1/app_2/v1/..%2f..%2f..%2f..%2fu_2%2fapp_9%2findex.html',
  ]) {
    expect(idOf(`${folder}/${other}`)).not.toBe(mine);
  }
});

const kept = { evolvedHtml: null, cachedHtml: null, fall: 'none', startedAt: 5 } as const;
const session = { uri: 'https://apps.example/consume', form: 'proof=1', fallbackUri: PAGE };
const MARKED = `${PAGE}?nofeedback=1`;

// Html at hand goes before the session, and the improved one before the copy. Its base is the
// fallback address, not the one that signs in. With "nocache=1" the start time 5 is added as
// "_ts=5", before the hash.
test.each<[string, Partial<RunPagePlan>, Partial<Parameters<typeof chooseRunPage>[0]>, unknown]>([
  ['hosted', {}, {}, { uri: MARKED }],
  ['for a session', session, {}, { uri: session.uri, form: 'proof=1' }],
  ['without the session that failed', session, { fall: 'session' }, { uri: MARKED }],
  ['improved', session, { evolvedHtml: 'e', cachedHtml: 'c' }, { html: 'e', baseUrl: MARKED }],
  ['of the last run', session, { cachedHtml: 'c' }, { html: 'c', baseUrl: MARKED }],
  ['built in after a failure', {}, { cachedHtml: 'c', fall: 'page' }, undefined],
  ['built in without an address', { uri: '' }, {}, undefined],
  ['built in for a strange host', { uri: 'https://elsewhere.example/' }, {}, undefined],
  [
    'asked for as it is now',
    { uri: `${PAGE}?nocache=1#/list` },
    {},
    { uri: `${PAGE}?nocache=1&nofeedback=1&_ts=5#/list` },
  ],
])('a page that is %s', (_, fields, pages, source) => {
  const chosenPlan = plan(fields);
  const target = readRunTarget(chosenPlan);
  // `chooseRunPage` returns null for the built-in page, which the optional chain turns into the
  // undefined of those cases.
  expect(chooseRunPage({ ...kept, target, plan: chosenPlan, ...pages })?.source).toEqual(source);
});

test.each([
  ['https://app-5fa.invalid', true],
  ['https://app-5fa.invalid/#top', true],
  ['https://app-5fa.invalid/other', false],
  ['https://app-5fb.invalid/', false],
  ['https://apps.example/users/5f/u_1/app_2/v1/index.html?q=1#top', true],
  ['https://apps.example/users/5f/u_1/app_2/v1/more/help.html', true],
  ['https://apps.example/users/5f/u_1/app_3/v1/index.html', false],
  ['https://apps.example/users/5f/u_1/app_2/v1/..%2f..%2fapp_3/index.html', false],
  ['https://apps.example/consume', true],
  ['https://sub.apps.example/users/5f/u_1/app_2/v1/index.html', false],
  ['about:blank', true],
  ['https://elsewhere.example/', false],
  ['null', false],
])('with all that app_a keeps, its page may go to %s: %s', (address, isHeard) => {
  const page = {
    appId: 'app_a',
    uri: 'https://apps.example/consume',
    fallbackUri: 'https://apps.example/users/5f/u_1/app_2/v1/index.html',
  };
  expect(mayOpenPage(address, plan(page))).toBe(isHeard);
});
