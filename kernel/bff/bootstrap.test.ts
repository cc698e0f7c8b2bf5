/*
 * Sends bootstrap answers through a fake server and the real reading code, from the request's path
 * to the finished record. Most cases change one thing in `least`, the smallest answer that is
 * still accepted.
 */
import { server } from '@/testing/fake-server';
import { BOOTSTRAP_PATH, fetchBootstrap } from './bootstrap';
import { readBootstrapParam } from './bootstrap-params';

/**
 * Every field here is required: take one away and the answer reads as null.
 */
const least = {
  minimum_client_version: '1.0.0',
  recommended_client_version: '1.1.0',
  maintenance: false,
  config_revision: 'r1',
  server_time: '2026-01-01T00:00:00Z',
};

function fetchWith(body: unknown, status = 200) {
  server.answer(BOOTSTRAP_PATH, body, status);
  return fetchBootstrap();
}

test('the least bootstrap: anonymous, every feature off, no parameters', async () => {
  const bootstrap = await fetchWith({ ok: true, data: least });
  expect(server.received[0]?.path).toBe('/api/v1/mobile/bootstrap?client_version=1.0.0');
  expect(bootstrap).toMatchObject({
    apiVersion: 'mobile.v1',
    recommendedClientVersion: '1.1.0',
    maintenanceMessageKey: null,
    session: { state: 'anonymous' },
    params: {},
  });
  // The count of ten has to follow the list in readFeatures.
  expect(Object.values(bootstrap?.features ?? {})).toEqual(Array(10).fill(false));
});

// The wrapper may be absent or say `success`, but a flag of the wrong type refuses the answer. A
// null under the snake_case name counts as present, so the camelCase one is not consulted.
test.each([
  ['a bare bootstrap', least, true],
  ['success without ok', { success: true, data: least }, true],
  ['ok as a text', { ok: 'true', data: least }, false],
  ['a payload that denies itself', { ok: true, data: { ...least, success: false } }, false],
  ['maintenance as a text', { ...least, maintenance: 'false' }, false],
  ['an empty required text', { ...least, server_time: '' }, false],
  [
    'null under the snake_case name beside the camelCase one',
    { ...least, minimum_client_version: null, minimumClientVersion: '1' },
    false,
  ],
  ['an unknown record', { hello: 1 }, false],
  ['a page of HTML', '<html>', false],
])('%s', async (_, answer, isBootstrap) => {
  expect((await fetchWith(answer)) !== null).toBe(isBootstrap);
});

test('a failed request gives none', async () => {
  expect(await fetchWith(least, 503)).toBeNull();
});

// Either `iap` or `payments` is enough for payments. The number 1 is not true, and 'Authenticated'
// with a capital leaves the user anonymous, though the trimmed name is kept.
test('only what is exactly right switches a feature or names a user', async () => {
  const bootstrap = await fetchWith({
    ...least,
    features: { iap: true, payments: false, createLab: 1 },
    session: { state: 'Authenticated', displayName: ' Mira ' },
  });
  expect(bootstrap?.features).toMatchObject({ payments: true, createLab: false });
  expect(bootstrap?.session).toEqual({ state: 'anonymous', displayName: 'Mira' });
});

test('parameters: payment keys, lists and unshowable texts are dropped', async () => {
  const bootstrap = await fetchWith({
    ...least,
    params: {
      sku: 'x',
      IAP_id: 'x',
      Wallet_Balance: 3,
      'a b': 1,
      list: [],
      blank: ' ',
      down: 'Currently offline',
      power_credits: ' 12.7 ',
      none: null,
      count: 3,
      title: ' Hello ',
    },
  });
  expect(bootstrap?.params).toEqual({ power_credits: 12, none: null, count: 3, title: ' Hello ' });
  // `count` holds a number, so the search goes on to `title`, which is trimmed only here and not
  // in params.
  expect(bootstrap && readBootstrapParam(bootstrap, ['absent', 'count', 'title'])).toBe('Hello');
});

// Null and true would be kept under an ordinary key, but power must be a number from 0 to one
// billion.
test.each([-1, 2_000_000_000, 'many', '', null, true])('no power from %j', async (power) => {
  const bootstrap = await fetchWith({ ...least, params: { power_credits: power } });
  expect(bootstrap?.params).toEqual({});
});
