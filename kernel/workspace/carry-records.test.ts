import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { bindRecordCarry } from './carry-records';
import { resetGuestCarry } from './guest-carry';
import { purgeAllGuestWorkspaceData } from './guest-purge';
import { createKeptRecord } from './kept-record';

const LEFT = 'orvanta.explore.saved';

bindRecordCarry();
beforeEach(resetGuestCarry);

test('what a guest wrote moves into the account, though nobody opens its screen', async () => {
  device.values.set(`${LEFT}.guest`, '["kept"]');
  signInAs('ana');
  await jest.advanceTimersByTimeAsync(2000);
  await settle();
  expect(Object.fromEntries(device.values)).toEqual({ [`${LEFT}.u.ana`]: '["kept"]' });
});

test('and also for who signs out at once', async () => {
  device.values.set(`${LEFT}.guest`, '["kept"]');
  signInAs('ben');
  const purging = purgeAllGuestWorkspaceData();
  clearSession();
  await purging;
  expect(Object.fromEntries(device.values)).toEqual({ [`${LEFT}.u.ben`]: '["kept"]' });
});

test('what the account has too is joined, though nobody opens its screen', async () => {
  const ARCHIVE = 'orvanta.assistant.archived_sessions';
  createKeptRecord<readonly string[]>({
    prefix: ARCHIVE,
    empty: [],
    parse: (value) => (Array.isArray(value) ? value : null),
    merge: (account, guest) => [...guest, ...account],
  });
  device.values.set(`${ARCHIVE}.guest`, '["left"]').set(`${ARCHIVE}.u.cleo`, '["own"]');
  signInAs('cleo');
  await jest.advanceTimersByTimeAsync(2000);
  await settle();
  await purgeAllGuestWorkspaceData();
  expect(Object.fromEntries(device.values)).toEqual({ [`${ARCHIVE}.u.cleo`]: '["left","own"]' });
});
