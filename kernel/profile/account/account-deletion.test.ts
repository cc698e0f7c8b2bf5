import { keepOrderReceipt } from '@/kernel/payments/orders/order-receipts';
import { profileStore } from '@/kernel/profile/live-profile';
import { createGuestSession, createSignedInSession } from '@/kernel/session/session-record';
import { clearSession, readSession, writeSession } from '@/kernel/session/session-store';
import { grantToSession } from '@/kernel/sign-in/api/grant-session';
import { marketSearchLane } from '@/kernel/surfaces/search/lanes';
import { device, secureStore } from '@/testing/fake-device';
import { endApp } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { deleteAccount } from './account-deletion';
import { bindAskedDeletion, hasEndedWithAccount } from './finish-deletion';

const DELETE = '/api/v1/auth/account/delete';
const PROFILE = '/api/v1/auth/me';
const REFRESH = '/api/v1/auth/refresh';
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

describe('an answer that got lost', () => {
  const refused = { status: 401, body: {} };
  const lost = { status: 504, body: {} };
  let reaches = { deletion: true, rest: true };

  /** The server deletes the account at the first request, and says nothing of it. */
  beforeEach(async () => {
    await startAsAna();
    writeSession(createSignedInSession('a-token-of-ana-----', 'ana', { refreshToken: 'renews' }));
    bindAskedDeletion();
    reaches = { deletion: true, rest: true };
    let isGone = false;
    const answer = () => {
      if (!reaches.rest) throw new TypeError('Network request failed');
      return isGone ? refused : { body: { id: 'ana', display_name: 'Ana' } };
    };
    server.responders.set(PROFILE, answer);
    server.responders.set(REFRESH, answer);
    server.responders.set(DELETE, () => {
      const isFirst = !isGone;
      isGone = true;
      return isFirst || !reaches.deletion ? lost : refused;
    });
  });

  test.each([
    ['the next try', { deletion: true, rest: true }],
    ['another call', { deletion: false, rest: true }],
  ])('is learnt from %s', async (_, reached) => {
    reaches = reached;
    await deleteAccount();
    await settle();
    expect(keysOfAna()).toEqual([]);
    expect(readSession()).toEqual({ kind: 'guest' });
    expect(lastToast()?.message).toMatch(/^Your account is deleted/);
  });

  async function loseTheNetwork() {
    server.responders.set(DELETE, () => {
      reaches.rest = false;
      return lost;
    });
    await deleteAccount();
    expect(lastToast()?.message).toMatch(/^We don’t know yet/);
    expect(keysOfAna()).toEqual(expect.arrayContaining(OF_ANA));
    reaches.rest = true;
  }
  const endSignIn = async () => {
    server.answer(PROFILE, {}, 401);
    server.answer(REFRESH, {}, 401);
    await profileStore.load(true);
    await hasEndedWithAccount();
  };

  test('is learnt later, by whatever call is refused', async () => {
    await loseTheNetwork();
    await endSignIn();
    expect(keysOfAna()).toEqual([]);
    expect(lastToast()?.message).toMatch(/^Your account is deleted/);
  });

  test.each([
    ['the server still knew the account long after it', () => jest.setSystemTime(Date.now() + 7e5)],
    [
      'somebody has signed in to the account since',
      () => {
        writeSession(createGuestSession());
        const user = { id: 'ana', username: 'ana', displayName: null, email: null };
        const grant = { accessToken: 'another-token-of-ana', refreshToken: 'renews' };
        const rest = { sessionId: null, user: { ...user, accountType: null } };
        writeSession(grantToSession({ ...grant, ...rest }));
      },
    ],
  ])('clears nothing once %s', async (_, happen) => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
    await loseTheNetwork();
    happen();
    await profileStore.load(true);
    await endSignIn();
    expect(readSession()).toEqual({ kind: 'guest' });
    expect(keysOfAna()).toEqual(expect.arrayContaining(OF_ANA));
  });

  test('is none where the first answer is that the sign-in is over', async () => {
    server.responders.set(DELETE, () => {
      server.answer(REFRESH, {}, 401);
      return refused;
    });
    await deleteAccount();
    expect(keysOfAna()).toEqual(expect.arrayContaining(OF_ANA));
    expect(await hasEndedWithAccount()).toBe(true);
    expect(lastToast()?.message).toMatch(/^Sign in to delete/);
    await settle();
    expect(keysOfAna()).not.toContain('orvanta.account.deletion.u.ana');
  });
});

test('what was not cleared before the app ended is cleared at its next start', async () => {
  await startAsAna();
  clearSession();
  device.values.set('orvanta.account.deletion.u.ana', '{"at":1000,"isGone":true}');
  endApp();
  const next: typeof import('./finish-deletion') = require('./finish-deletion');
  next.bindAskedDeletion();
  // No first screen is drawn here, which it would wait for.
  await jest.advanceTimersByTimeAsync(12_000);
  await settle();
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
