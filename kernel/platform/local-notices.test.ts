import type { LocalNotice } from './local-notice';
import { cancelNotice, rearmNotices, scheduleNotice, watchNotices } from './local-notices.web';

const DAY_MS = 86_400_000;

function notice(id: string, at: number): LocalNotice {
  return { id, kind: 'Reminders', sound: null, priority: 'high', data: { id }, at };
}

test('in a browser a notice rings once, at its time, also after more than a month', async () => {
  const rung: unknown[] = [];
  const listeners = { onArrived: rung.push.bind(rung), onTapped: jest.fn(), showInApp: jest.fn() };
  watchNotices(listeners);
  const far = notice('far', Date.now() + 40 * DAY_MS);
  await scheduleNotice(far);
  await scheduleNotice(notice('gone', Date.now() + DAY_MS));
  await cancelNotice('gone');
  await scheduleNotice(notice('stranger', Date.now() + DAY_MS));
  await rearmNotices([far]);
  jest.advanceTimersByTime(40 * DAY_MS - 1);
  expect(rung).toEqual([]);
  jest.advanceTimersByTime(DAY_MS);
  expect(rung).toEqual([{ id: 'far' }]);
  listeners.showInApp.mock.lastCall?.[1]();
  expect(listeners.onTapped).toHaveBeenCalledWith({ id: 'far' });
  // It fell due while the app was closed.
  await rearmNotices([notice('missed', Date.now() - DAY_MS)]);
  jest.advanceTimersByTime(1);
  expect(rung).toEqual([{ id: 'far' }, { id: 'missed' }]);
});
