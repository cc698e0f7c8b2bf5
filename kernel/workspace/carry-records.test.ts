/*
 * Checks that what a guest left on the device moves to the account that signs in, either some time
 * after the sign-in or during the purge at the sign-out. The tests write guest keys straight into
 * the fake device, sign in, and compare what it holds afterwards. The last one also opens stores
 * on the moved keys, to see how two values become one.
 */
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { bindRecordCarry } from './carry-records';
import { resetGuestCarry } from './guest-carry';
import { purgeAllGuestWorkspaceData } from './guest-purge';
import { createKeptRecord } from './kept-record';

const LEFT = 'orvanta.explore.saved';

// Bound once for all tests, while the state of the carry is reset before each; every test also
// signs in under a name of its own.
bindRecordCarry();
beforeEach(resetGuestCarry);

test('what a guest wrote moves into the account, though nobody opens its screen', async () => {
  device.values.set(`${LEFT}.guest`, '["kept"]').set('note_chat_note_1.guest', '{"lines":[]}');
  signInAs('ana');
  // No store is opened here: the time that passes is enough for the move.
  await jest.advanceTimersByTimeAsync(2000);
  await settle();
  expect(Object.fromEntries(device.values)).toEqual({
    [`${LEFT}.u.ana`]: '["kept"]',
    'note_chat_note_1.u.ana': '{"lines":[]}',
  });
});

test('and also for who signs out at once', async () => {
  device.values.set(`${LEFT}.guest`, '["kept"]').set('note_chat_note_1.guest', '{"lines":[]}');
  signInAs('ben');
  // The purge begins while ben is still signed in and is awaited only after the session is
  // cleared, so it has to hold on to his bucket.
  const purging = purgeAllGuestWorkspaceData();
  clearSession();
  await purging;
  expect(Object.fromEntries(device.values)).toEqual({
    [`${LEFT}.u.ben`]: '["kept"]',
    'note_chat_note_1.u.ben': '{"lines":[]}',
  });
});

test('what the device could not read after the sign-in moves at the sign-out', async () => {
  device.values.set(`${LEFT}.guest`, '["kept"]');
  // Only the account's own key can't be read; the guest's value therefore stays until the purge,
  // when the device answers again.
  device.refuses = (operation, key) => operation === 'read' && key === `${LEFT}.u.dora`;
  signInAs('dora');
  await jest.advanceTimersByTimeAsync(2000);
  await settle();
  device.refuses = () => false;
  const purging = purgeAllGuestWorkspaceData();
  clearSession();
  await purging;
  expect(Object.fromEntries(device.values)).toEqual({ [`${LEFT}.u.dora`]: '["kept"]' });
});

test.each(['after the sign-in', 'at the sign-out'])(
  'what the account has too is moved %s, and joined once its store has loaded',
  async (time) => {
    const PROMPT = 'orvanta.create.prompt';
    const ARCHIVE = 'orvanta.assistant.archived_sessions';
    device.values.set(`${ARCHIVE}.guest`, '["left"]').set(`${ARCHIVE}.u.cleo`, '["own"]');
    device.values.set(`${PROMPT}.guest`, '"left"').set(`${PROMPT}.u.cleo`, '"own"');
    signInAs('cleo');
    // In the other case no time passes, which leaves the move to the purge.
    if (time === 'after the sign-in') await jest.advanceTimersByTimeAsync(2000);
    await settle();
    await purgeAllGuestWorkspaceData();
    expect([...device.values.keys()]).toEqual([`${ARCHIVE}.u.cleo`, `${PROMPT}.u.cleo`]);

    const archive = createKeptRecord<readonly string[]>({
      prefix: ARCHIVE,
      empty: [],
      parse: (value) => (Array.isArray(value) ? value : null),
      merge: (account, guest) => [...guest, ...account],
    });
    // The merge puts the guest's entries first, so "left" and "own" become one list, and the
    // change then adds "new" behind both.
    expect(await archive.load()).toEqual(['left', 'own']);
    await archive.change((sessions) => [...sessions, 'new']);
    expect(device.values.get(`${ARCHIVE}.u.cleo`)).toBe('["left","own","new"]');
    // One that can't join them keeps the account's.
    const prompt = createKeptRecord<string>({ prefix: PROMPT, empty: '', parse: String });
    // This store has no `merge`, so the guest's "left" is dropped.
    expect(await prompt.load()).toBe('own');
  },
);
