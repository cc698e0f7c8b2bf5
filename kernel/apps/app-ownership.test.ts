/*
 * Follows ownership from the catalog's answer to the record stored for each account. Signing in
 * decides whose record is used, so every test signs in before it marks an app or expects the
 * catalog to be asked. Counting the requests shows when the stored record or an earlier answer was
 * enough.
 */
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { checkAppOwnership, isAppOwnedLocally, markAppAsOwned } from './app-ownership';

const MINE = `${CATALOG_PATH}?scope=mine&limit=100`;
const KEY = 'orvanta.apps.owned_set';

const answerMine = (...apps: string[]) =>
  server.answer(MINE, { items: apps.map((app_id) => ({ app_id, title: app_id })) });
const asked = () => server.received.length;

test('the catalog is asked once for each visit of an account, and all who ask wait for it', async () => {
  answerMine('app_hers');
  signInAs('ana');
  const checks = ['app_hers', 'app_hers', 'app_other'].map(checkAppOwnership);
  expect(await Promise.all(checks)).toEqual([true, true, false]);
  expect(await checkAppOwnership('app_other')).toBe(false);
  expect(asked()).toBe(1);
  // Signing in again resets refreshedFor, so the catalog is asked anew although the account is the
  // same.
  clearSession();
  signInAs('ana');
  answerMine('app_other');
  expect(await checkAppOwnership('app_other')).toBe(true);
});

test('a guest owns nothing, an account what was made from its works', async () => {
  expect([isAppOwnedLocally('daraz_x'), await checkAppOwnership('daraz_x')]).toEqual([
    false,
    false,
  ]);
  signInAs('ben');
  // The prefix 'daraz_' is enough for any account, while an empty id is refused before the prefix
  // is looked at.
  expect([isAppOwnedLocally('daraz_x'), isAppOwnedLocally('')]).toEqual([true, false]);
});

test('a new app of theirs never costs the ones that are stored', async () => {
  device.values.set(`${KEY}.u.cleo`, '["app_old"]');
  signInAs('cleo');
  await markAppAsOwned('app_new');
  expect(JSON.parse(device.values.get(`${KEY}.u.cleo`) ?? '')).toEqual(['app_old', 'app_new']);
  expect(asked()).toBe(0);
});

test('what the catalog says of one account is not written down for the next', async () => {
  let answer = () => {};
  server.responders.set(
    MINE,
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ body: { items: [{ app_id: 'app_hers', title: 'Hers' }] } });
      }),
  );
  signInAs('dora');
  const check = checkAppOwnership('app_hers');
  // Lets the check get as far as its request. Before that, "answer" is still the empty function
  // and calling it would resolve nothing.
  await settle();
  signInAs('eva');
  answer();
  // The answer belongs to dora, but eva is signed in when it comes, so refreshFor returns before
  // it adds anything to a record.
  expect(await check).toBe(false);
  await settle();
  expect([...device.values.keys()].filter((key) => key.startsWith(KEY))).toEqual([]);
});
