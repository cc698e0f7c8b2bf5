import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { bindRecordCarry } from './carry-records';
import { resetGuestCarry } from './guest-carry';
import { purgeAllGuestWorkspaceData } from './guest-purge';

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
