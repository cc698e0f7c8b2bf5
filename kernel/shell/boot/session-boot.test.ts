/*
 * Lets the restore of the session fail and checks that the services start all the same. Two of
 * them are mocked and stand for the whole list.
 */
import { restoreSession } from '@/kernel/session/session-settle';
import { bindKvRetry } from '@/kernel/storage/kv-retry';
import { bindParkedTelemetry } from '@/kernel/telemetry/event-queue';
import { bootSession } from './session-boot';

jest.mock('@/kernel/session/session-settle', () => ({ restoreSession: jest.fn() }));
jest.mock('@/kernel/storage/kv-retry', () => ({ bindKvRetry: jest.fn() }));
jest.mock('@/kernel/telemetry/event-queue', () => ({ bindParkedTelemetry: jest.fn() }));

test('what follows the session starts once, even when the session could not be restored', async () => {
  jest.mocked(restoreSession).mockRejectedValue(new Error('store gone'));
  const boot = bootSession();
  // The rejection arrives only after an await, so the `finally` that binds the services has not
  // run yet.
  expect(bindKvRetry).not.toHaveBeenCalled();
  expect(bootSession()).toBe(boot);
  await expect(boot).rejects.toThrow('store gone');
  expect(
    [bindKvRetry, bindParkedTelemetry].map((bind) => jest.mocked(bind).mock.calls.length),
  ).toEqual([1, 1]);
});
