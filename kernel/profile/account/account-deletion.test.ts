/*
 * Runs `deleteAccount` against a fake server and a fake device, and checks the session, the keys
 * left on the device and the last toast. The first tests cover a clear yes or no. The `describe`
 * block covers requests whose answer got lost, where `bindUnansweredDeletions` has to ask the user
 * once the sign-in is over. The last test changes the user while the request is under way.
 */
import { keepOrderReceipt } from '@/kernel/payments/orders/order-receipts';
import { profileStore } from '@/kernel/profile/live-profile';
import { createSignedInSession } from '@/kernel/session/session-record';
import { clearSession, readSession, writeSession } from '@/kernel/session/session-store';
import { marketSearchLane } from '@/kernel/surfaces/search/lanes';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { device, secureStore } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { deleteAccount } from './account-deletion';
import { bindUnansweredDeletions } from './follow-deletions';

jest.mock('@/kernel/ui/modals/ask-user', () => ({ askUser: jest.fn() }));

const DELETE = '/api/v1/auth/account/delete';
const PROFILE = '/api/v1/auth/me';
const REFRESH = '/api/v1/auth/refresh';
/**
 * Each key ends in `ana`, which is how `keysOfAna` finds what belongs to her.
 */
const OF_ANA = ['checkin:record:ana', 'orvanta.today.notes.u.ana', 'orvanta.publish.bucket.u.ana'];

const piece = (id: string) => ({ id, title: id });
const keysOfAna = () =>
  [...device.values.keys(), ...secureStore.values.keys()].filter((key) => key.endsWith('ana'));

/**
 * Fills both the plain and the secure store, so a purge that misses one of them shows up in
 * `keysOfAna`. The single receipt is what a later test reads back as "1 order number".
 */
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
  // The publish state ties `c-1` alone to Ana. `c-2` stands for somebody else's work and must stay
  // in the shared list.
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

// The 403 takes the branch of `tellRefused` that asks for a sign-in. A 500 reads as a failure
// whether or not its outcome counts as unclear, since `tellUnclear` uses the same words for that
// status.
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
  // Refuses just the removal of receipts. The user is a guest all the same, because the session is
  // replaced before the shelves are cleared.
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
  const anaIsKnown = { body: { id: 'ana', display_name: 'Ana' } };
  /** The questions that were asked, and the answer to the next. */
  let asked: string[];
  // Null stands for a question that is closed without an answer.
  let answer: boolean | null;

  // The display name `Ana` differs from the user name `ana`, so the test can tell which of them
  // the question shows. Time must pass after binding, because the subscription waits for an idle
  // moment. The profile still answers at first; otherwise the reload in `tellUnclear` would end
  // the sign-in at once.
  beforeEach(async () => {
    asked = [];
    answer = null;
    jest.mocked(askUser).mockImplementation(async ({ body }) => {
      asked.push(body ?? '');
      return answer;
    });
    await startAsAna();
    const details = { refreshToken: 'renews', username: 'ana', displayName: 'Ana' };
    writeSession(createSignedInSession('a-token-of-ana-----', 'ana', details));
    bindUnansweredDeletions();
    await pass(3000);
    server.responders.set(PROFILE, () => anaIsKnown);
    server.responders.set(DELETE, () => lost);
  });

  const pass = async (ms: number) => {
    await jest.advanceTimersByTimeAsync(ms);
    await settle();
  };
  // Refusing the profile alone would not do: the renewal has to fail too before the session ends.
  const endSignIn = async () => {
    server.answer(PROFILE, {}, 401);
    server.answer(REFRESH, {}, 401);
    await profileStore.load(true);
    await pass(100);
  };

  // While Ana is signed in, nothing is asked. A closed question keeps the data just as a no does,
  // and it also settles the deletion, so signing in and out again brings no second question.
  test.each([
    ['removed after a yes', true, false],
    ['kept after a no', false, true],
    ['kept when the question is closed', null, true],
  ])('its data is %s, and nobody is asked twice', async (_, said, isKept) => {
    answer = said;
    await deleteAccount();
    expect(lastToast()?.message).toMatch(/^We don’t know yet/);
    expect(asked).toEqual([]);
    await endSignIn();
    expect(asked).toEqual([expect.stringContaining('“Ana”')]);
    expect(keysOfAna().length > 0).toBe(isKept);

    signInAs('ana');
    clearSession();
    await pass(100);
    expect(asked).toHaveLength(1);
  });

  // The profile turns to 401 during the request itself, so the reload that follows the lost answer
  // already ends the sign-in.
  test('is asked about at once where the server knows the sign-in no more', async () => {
    server.answer(REFRESH, {}, 401);
    server.responders.set(DELETE, () => {
      server.answer(PROFILE, {}, 401);
      return lost;
    });
    await deleteAccount();
    await pass(100);
    expect(asked).toHaveLength(1);
  });

  // Ben's sign-in ends Ana's session, but the question waits until he has left too.
  test('is asked about after a sign-out, and never while somebody else is signed in', async () => {
    await deleteAccount();
    signInAs('ben');
    await pass(100);
    expect(asked).toEqual([]);
    clearSession();
    await pass(100);
    expect(asked).toHaveLength(1);
  });

  test.each([
    [
      'the server still knows the account long after it',
      async () => {
        // Moves the clock on by 700,000 ms, nearly twelve minutes. An account that is still known
        // after that counts as not deleted.
        jest.setSystemTime(Date.now() + 7e5);
        await profileStore.load(true);
      },
    ],
    [
      'a second try is refused for good',
      async () => {
        // A 409 shows that the server has looked at the request and turned it down, which settles
        // the earlier one as well.
        server.answer(DELETE, {}, 409);
        await deleteAccount();
      },
    ],
  ])('is asked about no more once %s', async (_, happen) => {
    await deleteAccount();
    await happen();
    await pass(100);
    await endSignIn();
    expect(readSession()).toEqual({ kind: 'guest' });
    expect(asked).toEqual([]);
    expect(keysOfAna()).toEqual(expect.arrayContaining(OF_ANA));
  });

  // Unlike the 409 above, a 429 says nothing of the account, so the first request stays open and
  // the question still comes.
  test('stays unclear where a second try is turned away unread', async () => {
    await deleteAccount();
    server.answer(DELETE, {}, 429);
    await pass(5000);
    await deleteAccount();
    await endSignIn();
    expect(asked).toHaveLength(1);
  });

  // The same 401 means different things by its place. On a second try the first may have deleted
  // the account, so the question comes; as a first answer, in the next test, it settles the
  // matter.
  test('may show in the refusal of a second try', async () => {
    await deleteAccount();
    server.responders.set(DELETE, () => refused);
    server.answer(REFRESH, {}, 401);
    await pass(5000);
    await deleteAccount();
    await pass(100);
    expect(asked).toHaveLength(1);
  });

  test('is none where the first answer is that the sign-in is over', async () => {
    server.responders.set(DELETE, () => refused);
    server.answer(REFRESH, {}, 401);
    await deleteAccount();
    await pass(100);
    expect(readSession()).toEqual({ kind: 'guest' });
    expect(lastToast()?.message).toMatch(/^Sign in to delete/);
    expect(asked).toEqual([]);
  });
});

// After a yes, Ana's data goes although Ben is signed in by then; without an answer it stays.
// Either way his session is untouched, and he reads nothing about an account that isn't his. The
// count of one proves that the request was sent and was not repeated in his name.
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
