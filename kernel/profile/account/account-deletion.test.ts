import { keepOrderReceipt } from '@/kernel/payments/orders/order-receipts';
import { profileStore } from '@/kernel/profile/live-profile';
import { readSession } from '@/kernel/session/session-store';
import { marketSearchLane } from '@/kernel/surfaces/search/lanes';
import { device, secureStore } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { deleteAccount } from './account-deletion';

const DELETE = '/api/v1/auth/account/delete';
const OF_ANA = ['checkin:record:ana', 'orvanta.today.notes.u.ana', 'orvanta.publish.bucket.u.ana'];

const piece = (id: string) => ({ id, title: id });
const keysOfAna = () =>
  [...device.values.keys(), ...secureStore.values.keys()].filter((key) => key.endsWith('ana'));

async function startAsAna() {
  signInAs('ana');
  for (const key of OF_ANA) device.values.set(key, '[]');
  secureStore.values.set('orvanta_avatar_u_ana', 'file:///me.jpg');
  await marketSearchLane.remember('chess');
  await keepOrderReceipt(7001);
}

test('a deleted account leaves nothing, and its user is a guest', async () => {
  await startAsAna();
  server.answer(DELETE, { ok: true });
  await deleteAccount();
  expect(readSession()).toEqual({ kind: 'guest' });
  expect(keysOfAna()).toEqual([]);
  expect(lastToast()?.message).toMatch(/^Your account is deleted/);
});

test('what the account kept in the app’s own pages goes, and what others kept stays', async () => {
  await startAsAna();
  const kept = (...users: string[]) =>
    JSON.stringify(users.map((user) => [`list_app_split${user}`, '[]']));
  device.values.set('page_storage:app_split', kept('', '@ana', '@ana.b', '@ben'));
  server.answer(DELETE, { ok: true });
  await deleteAccount();
  expect(device.values.get('page_storage:app_split')).toBe(kept('', '@ana.b', '@ben'));
});

test('the works that somebody has published leave the device with their account', async () => {
  const works = [piece('c-1'), piece('c-2')];
  device.values.set('orvanta:feed_snapshot:creative:en', JSON.stringify(works));
  device.values.set(
    'orvanta.publish.state.u.ana',
    JSON.stringify({ job_1: { phase: 'published', contentId: 'c-1' } }),
  );
  await startAsAna();
  server.answer(DELETE, { ok: true });
  await deleteAccount();
  await settle();
  expect(device.values.get('orvanta:feed_snapshot:creative:en')).toBe(JSON.stringify([works[1]]));
});

test.each([
  ['a yes that says no', { ok: false }, 200, /could not be completed/],
  ['a failure', {}, 500, /could not be completed/],
  ['a session that is over', {}, 403, /^Sign in to delete/],
])('after %s everything is as it was', async (_, body, status, words) => {
  await startAsAna();
  server.answer(DELETE, body, status);
  const before = keysOfAna();
  await deleteAccount();
  expect(readSession()).toMatchObject({ userId: 'ana' });
  expect(keysOfAna()).toEqual(before);
  expect(lastToast()?.message).toMatch(words);
});

test('what the device does not give up is told', async () => {
  await startAsAna();
  server.answer(DELETE, { ok: true });
  device.refuses = (operation, key) => operation === 'remove' && key.includes('order.receipt');
  await deleteAccount();
  expect(readSession()).toEqual({ kind: 'guest' });
  expect(lastToast()?.message).toBe(
    'Account deleted — 1 order number cannot be cleared by this device and comes back next launch',
  );
});

test('an answer that got lost does not keep the data of an account that is gone', async () => {
  await startAsAna();
  server.answer('/api/v1/auth/me', { id: 'ana', display_name: 'Ana' });
  await profileStore.load();
  let isGone = false;
  server.responders.set(DELETE, () => {
    if (isGone) return { status: 401, body: {} };
    isGone = true;
    throw new TypeError('Network request failed');
  });
  await deleteAccount();
  await settle();
  expect(readSession()).toEqual({ kind: 'guest' });
  expect(keysOfAna()).toEqual([]);
});

test.each(['a yes', 'no answer'])(
  'somebody who signs in before %s keeps their account',
  async (end) => {
    await startAsAna();
    let asked = 0;
    server.responders.set(DELETE, () => {
      asked += 1;
      signInAs('ben');
      if (end === 'no answer') throw new TypeError('Network request failed');
      return { body: { ok: true } };
    });
    await deleteAccount();
    expect(asked).toBe(1);
    expect(readSession()).toMatchObject({ userId: 'ben' });
    expect(keysOfAna().length > 0).toBe(end === 'no answer');
    expect(lastToast()?.message).not.toMatch(/is deleted|could not be completed/);
  },
);
