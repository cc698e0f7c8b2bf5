/*
 * Drives the alarm path from a request to the notice on the phone, with the platform's notices,
 * the permission check and the question box replaced by mocks. Alarms are set through the
 * scheduler, and the tests then look at the notice handed over, the ledger, the toasts or the
 * address. The listeners that the handlers register are caught in `phone`, so a test can play the
 * part of the phone. Time is faked: work that nobody waits for gets its turn when a test advances
 * the clock. Return values that a test sets for good have to be put back by that test.
 */
import { useRunInFront } from '@/kernel/apps/run-in-front';
import type { LocalNotice, NoticeListeners, PermissionQuery } from '@/kernel/platform/local-notice';
import * as notices from '@/kernel/platform/local-notices';
import { ensurePermissions } from '@/kernel/system/permissions';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { device } from '@/testing/fake-device';
import { currentAddress } from '@/testing/fake-router';
import { renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { getTask, listTasks } from './alarm-ledger';
import { cancelAlarm, listAlarms, markAlarmDone, scheduleAlarm } from './alarm-scheduler';
import { initNotificationHandlers } from './notification-handlers';

// A null exact-alarm permission ends that offer before anything is asked, so tests that don't care
// about it never meet the question.
jest.mock('@/kernel/platform/local-notices', () => ({
  scheduleNotice: jest.fn(async () => true),
  cancelNotice: jest.fn(async () => undefined),
  dismissNotice: jest.fn(async () => undefined),
  exactAlarmPermission: jest.fn(() => null),
  rearmNotices: jest.fn(async () => undefined),
  watchNotices: jest.fn(),
}));
jest.mock('@/kernel/system/permissions', () => ({ ensurePermissions: jest.fn(async () => true) }));
jest.mock('@/kernel/ui/modals/ask-user', () => ({ askUser: jest.fn(async () => null) }));

/** What the app does when the phone tells of a notice. */
const phone = {} as NoticeListeners;
// This has to stand before the handlers are started, because they hand over their listeners during
// that very call.
jest.mocked(notices.watchNotices).mockImplementationOnce((app) => void Object.assign(phone, app));
// Starting the handlers also subscribes to the ledger, so its changes lead to the `rearmNotices`
// calls that later tests read.
initNotificationHandlers();

const scheduled = jest.mocked(notices.scheduleNotice);
const cancelled = jest.mocked(notices.cancelNotice);
/**
 * Undefined despite its type until a notice has been scheduled in the present test, so set an
 * alarm first.
 */
const lastNotice = () => scheduled.mock.lastCall?.[0] as LocalNotice;
/**
 * The request is spread last, so its own `delaySeconds` wins over the 300, even when it is
 * explicitly undefined.
 */
const set = (request: object, appId = 'app_a') =>
  scheduleAlarm(appId, 'tenant_guest', 'ana', { delaySeconds: 300, ...request });

beforeEach(() => {
  signInAs('ana');
  scheduled.mockClear();
  cancelled.mockClear();
});

test('an alarm becomes a notice and is kept on the device', async () => {
  // Can be compared exactly, since the faked clock stands still between this line and the call:
  // 300 seconds are 300,000 ms.
  const at = Date.now() + 300_000;
  const request = { taskId: 'tea', title: 'Tea', sound: 'silent', priority: 'critical' };
  expect(await set({ ...request, context: { cup: 1 } })).toEqual({
    ok: true,
    taskId: 'tea',
    scheduledAt: at,
  });
  // The page's words are translated for the phone: "silent" becomes a null sound and "critical"
  // becomes "max".
  expect(lastNotice()).toMatchObject({ title: 'Tea', sound: null, priority: 'max', at });
  expect(lastNotice().data).toMatchObject({ taskId: 'tea', appId: 'app_a', context: '{"cup":1}' });
  const [kept] = [...device.values].filter(([key]) => key.startsWith('alarm_ledger.'));
  expect(JSON.parse(kept?.[1] ?? '')).toMatchObject([{ taskId: 'tea', status: 'pending' }]);
});

// The undefined delay removes the helper's default, so no time is left at all. The last request
// still carries the default 300 seconds, which don't rescue a `triggerAt` that lies in the past.
test.each([
  [{ delaySeconds: 0 }, 'invalid_trigger_time'],
  [{ delaySeconds: undefined }, 'invalid_trigger_time'],
  [{ triggerAt: 1000 }, 'invalid_trigger_time'],
])('%j is refused', async (request, reason) => {
  expect(await set(request)).toEqual({ ok: false, taskId: '', scheduledAt: 0, reason });
  expect(scheduled).not.toHaveBeenCalled();
});

// There are two ways to fail: the user forbids notices, or the phone doesn't take this one.
// Neither may leave a task in the ledger, where it would look like a reminder to come.
test('what cannot ring is not kept', async () => {
  const refused = { ok: false, reason: 'notifications_unavailable' };
  jest.mocked(ensurePermissions).mockResolvedValueOnce(false);
  expect(await set({})).toMatchObject(refused);
  scheduled.mockResolvedValueOnce(false);
  expect(await set({})).toMatchObject(refused);
  expect(await listTasks()).toEqual([]);
});

test('exact alarms are asked for once on each device, and a no leaves the reminder', async () => {
  // Not granted but still askable is the state that gets past the early return and leads to the
  // question.
  const permission = {
    read: async () => ({ granted: false, canAskAgain: true }),
    ask: jest.fn(async () => ({ granted: true })),
  } as unknown as PermissionQuery & { ask: jest.Mock };
  jest.mocked(notices.exactAlarmPermission).mockReturnValue(permission);
  jest.mocked(askUser).mockResolvedValueOnce(true);
  // Both calls share one run of `mayRing`, and so one question. The third alarm below comes after
  // that run and is kept from asking by the stored mark instead.
  const answers = await Promise.all([set({}), set({})]);
  expect(answers.map(({ ok }) => ok)).toEqual([true, true]);
  expect((await set({})).ok).toBe(true);
  expect(askUser).toHaveBeenCalledTimes(1);
  expect(permission.ask).toHaveBeenCalledTimes(1);

  // Without the mark the device counts as never asked. The question box now gives its default
  // null, so the question count rises to two while the settings are not opened again, and the
  // alarm is set all the same.
  device.values.delete('orvanta.alarms.asked_exact');
  expect((await set({})).ok).toBe(true);
  expect(askUser).toHaveBeenCalledTimes(2);
  expect(permission.ask).toHaveBeenCalledTimes(1);
  // `mockReturnValue` outlasts the test and `beforeEach` doesn't undo it, so later tests would be
  // asked too.
  jest.mocked(notices.exactAlarmPermission).mockReturnValue(null);
});

test('an alarm whose account has left while its user was asked is nobody’s', async () => {
  // The account changes inside the permission check, so after the request was made for ana but
  // before anything is kept.
  jest.mocked(ensurePermissions).mockImplementationOnce(async () => {
    signInAs('ben');
    return true;
  });
  expect((await set({})).ok).toBe(false);
  expect(await listTasks()).toEqual([]);
});

test('the notice names the app, also once it is set again', async () => {
  await scheduleAlarm('app_a', '', 'ana', { title: 'Renew now', delaySeconds: 300 }, 'Tips');
  expect(lastNotice().title).toBe('Tips · Renew now');
  // The ledger's subscriber sets the notices again without anyone waiting for it, so it needs a
  // turn of the clock first.
  await jest.advanceTimersByTimeAsync(1);
  const held = jest.mocked(notices.rearmNotices).mock.lastCall?.[0];
  expect(held).toMatchObject([{ title: 'Tips · Renew now' }]);
});

test('an app has 20 alarms to come, also when it sets them all at once; those missed do not count', async () => {
  // If counting and keeping were not done in line, all 21 could see a count below 20 and pass. The
  // one started last, at index 20, is the one refused.
  const answers = await Promise.all(Array.from({ length: 21 }, () => set({})));
  expect(answers.filter(({ ok }) => ok)).toHaveLength(20);
  expect(answers[20]?.reason).toBe('app_quota_exceeded');
  expect((await set({}, 'app_b')).ok).toBe(true);
  // Now the 20 alarms are due. No arrival was reported, so it is their time and not a "fired"
  // status that frees the quota.
  jest.advanceTimersByTime(300_000);
  expect((await set({})).ok).toBe(true);
});

test('an app neither takes nor touches the alarm of another', async () => {
  await set({ taskId: 'tea', title: 'Mine' });
  const other = await set({ taskId: 'tea', title: 'Yours' }, 'app_b');
  // A taken id is not an error for the second app: its alarm gets another id, which the caller
  // must read from the answer.
  expect(other.taskId).not.toBe('tea');
  expect(await cancelAlarm('app_b', 'tea')).toBe(false);
  expect(await markAlarmDone('app_b', 'tea')).toBe(false);
  expect(await listAlarms('app_a')).toMatchObject([{ title: 'Mine', status: 'pending' }]);
  expect(cancelled).not.toHaveBeenCalled();
});

test('what is replaced, cancelled or done rings no more, and never counts as fired', async () => {
  await set({ taskId: 'tea' });
  // Kept for later: this notice is replaced below, yet its arrival is still reported after the
  // task is done.
  const first = lastNotice();
  await set({ taskId: 'tea', title: 'Later' });
  expect(cancelled).toHaveBeenLastCalledWith(first.id);
  // Only the notification that was still to come is cancelled. One that has already rung stays on the phone.
  expect(notices.dismissNotice).not.toHaveBeenCalled();
  await markAlarmDone('app_a', 'tea');
  expect(cancelled).toHaveBeenLastCalledWith(lastNotice().id);
  expect(notices.dismissNotice).toHaveBeenLastCalledWith(lastNotice().id);
  // A late report for "tea" must not turn "done" into "fired". The task "next", still pending,
  // shows that the same report does work otherwise.
  phone.onArrived(first.data);
  await set({ taskId: 'next' });
  phone.onArrived(lastNotice().data);
  await jest.advanceTimersByTimeAsync(1);
  expect((await getTask('tea'))?.status).toBe('done');
  expect(await getTask('next')).toMatchObject({ status: 'fired', firedAt: expect.any(Number) });
});

test('the phone holds the reminders of whoever is signed in, and of nobody else', async () => {
  // The latest arguments of `rearmNotices`: the notices first, then the options.
  const held = () => jest.mocked(notices.rearmNotices).mock.lastCall ?? [];
  const titles = () => held()[0]?.map(({ title }) => title);
  await set({ title: 'For Ana' });
  await jest.advanceTimersByTimeAsync(1);
  expect(titles()).toEqual(['For Ana']);
  signInAs('ben');
  await jest.advanceTimersByTimeAsync(1);
  expect(titles()).toEqual([]);

  // Ana's alarm falls due while ben is signed in. It stays pending in her ledger, so it is handed
  // over again when she returns.
  jest.advanceTimersByTime(300_000);
  signInAs('ana');
  await jest.advanceTimersByTimeAsync(1);
  expect(titles()).toEqual(['For Ana']);
  // The flag is set when the account differs from the one whose notices were set last. Calls of
  // earlier switches are recorded too, so the last one counts.
  const returns = jest.mocked(notices.rearmNotices).mock.calls.filter(([, how]) => how?.wereAway);
  expect(returns.at(-1)?.[0]).toMatchObject([{ title: 'For Ana' }]);
});

test('a reminder that comes late says when it was due', () => {
  // Just after midnight it would have been due the day before.
  jest.setSystemTime(new Date(2026, 11, 22, 15));
  // One hour late is more than the 60,000 ms allowed, so the time stands before the title. Due at
  // 14:00 on the same day, it shows a clock time without a date. The second notice is due right
  // now and shows its title alone.
  const late = { title: 'Tea', at: Date.now() - 3_600_000 } as LocalNotice;
  phone.showInApp(late, () => undefined);
  phone.showInApp({ ...late, at: Date.now() }, () => undefined);
  expect(toasts()).toEqual([expect.stringMatching(/^\d+:\d\d.* · Tea$/), 'Tea']);
});

test('a tap opens the app that set the alarm, whatever that calls it', async () => {
  // An ampersand would end the address parameter if it weren't encoded, and half a surrogate pair
  // makes `encodeURIComponent` throw. The ledger must still find the task by the unchanged id.
  const taskId = 'a&b\ud83d';
  await set({ taskId });
  phone.onTapped(lastNotice().data);
  await jest.advanceTimersByTimeAsync(1);
  expect(currentAddress()).toContain('/run/app_a?taskId=a%26b');
  expect((await getTask(taskId))?.status).toBe('fired');
});

test('a tap leaves the app alone that is in front already', async () => {
  // The rendered hook marks the app as being in front, so the tap clears the stage and does not
  // navigate. The task is marked as fired before that choice is made.
  await renderHookInApp(() => useRunInFront('app_front'));
  await set({ taskId: 'here' }, 'app_front');
  const before = currentAddress();
  phone.onTapped(lastNotice().data);
  await jest.advanceTimersByTimeAsync(1);
  expect(currentAddress()).toBe(before);
  expect((await getTask('here'))?.status).toBe('fired');
});
