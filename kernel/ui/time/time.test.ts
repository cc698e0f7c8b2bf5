/*
 * Drives the day signal, the refresh timer and the relative-time formatter on a fake clock that
 * starts at ten in the morning. Time moves either while the app is in front or while it is away.
 * The tests then look at what listeners heard, how often a hook drew its owner again, and whether
 * the formatter is a new one, which is how cached rows learn of a change.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appStateListeners, leaveFor } from '@/testing/fake-foreground';
import { pass } from '@/testing/render-in-app';
import { dayStamp, subscribeDayChange } from './day-signal';
import { useFreshStamps } from './use-day-stamps';
import { useRefreshAt } from './use-refresh-at';

const HOUR = 3_600_000;

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 7, 10, 0) }));

test('a new day is told once, at midnight or on return, and nothing waits without listeners', () => {
  const heard: string[] = [];
  const leave = subscribeDayChange((day) => heard.push(day));
  const leaveToo = subscribeDayChange(() => {});
  expect(jest.getTimerCount()).toBe(1);

  // Fourteen hours lead from 10:00 to midnight, and the timer is set for one second after it.
  jest.advanceTimersByTime(14 * HOUR + 1000);
  expect(heard).toEqual(['20260308']);
  // From just past midnight on the 8th, 57 hours end on the morning of the 10th: the day slept
  // through is not told.
  leaveFor(57 * HOUR);
  // The clock was put back.
  leaveFor(-24 * HOUR);
  expect(heard).toEqual(['20260308', '20260310', '20260309']);

  leave();
  leaveToo();
  expect([jest.getTimerCount(), appStateListeners()]).toEqual([0, 0]);
  expect(dayStamp()).toBe('20260309');
});

test('in another time zone midnight comes at another moment, and clock times read anew', async () => {
  const texts = { now: 'Just now', yesterday: 'Yesterday' };
  const { result } = await renderHook(() => useFreshStamps('en', texts));
  const formatter = result.current;
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset');
  await act(async () => leaveFor(HOUR));
  expect(result.current).toBe(formatter);
  // The offset is part of the formatter's key, so a changed one must bring a new formatter.
  offset.mockReturnValue(-480);
  await act(async () => leaveFor(HOUR));
  expect(result.current).not.toBe(formatter);
  offset.mockRestore();

  const days = jest.fn();
  const leave = subscribeDayChange(days);
  // A timer that slept with the app, or was set for the midnight of another place, would come hours late.
  await act(async () => leaveFor(11 * HOUR));
  await pass(HOUR + 1000);
  expect(days).toHaveBeenCalledWith('20260308');
  leave();
});

test('a distant moment is awaited in steps, a past one not at all', async () => {
  const moment = Date.now() + 10 * HOUR;
  const { result } = await renderHook(() => useRefreshAt(() => moment));
  // The wait of 10 hours is cut to 6. The draw it causes sets a timer for the other 4, and after
  // that the moment is past and no timer follows.
  await pass(6 * HOUR - 1);
  expect(result.current).toBe(0);
  await pass(1);
  expect(result.current).toBe(1);
  await pass(4 * HOUR);
  expect(result.current).toBe(2);
  await pass(24 * HOUR);
  expect(result.current).toBe(2);
});

test('coming back while a refresh is due draws at once', async () => {
  const moment = Date.now() + HOUR;
  const { result } = await renderHook(() => useRefreshAt(() => moment));
  await act(async () => leaveFor(2 * HOUR));
  expect(result.current).toBe(1);
});

test('"just now" runs out on time, even for rows that are not drawn anew by other causes', async () => {
  const texts = { now: 'Just now', yesterday: 'Yesterday' };
  const first = new Date().toISOString();
  const later = new Date(Date.now() + 60_000).toISOString();
  const { result, rerender } = await renderHook(() => useFreshStamps('en', texts));
  // A cached row asks only while its formatter is new.
  let formatter = result.current;
  expect(formatter(first)).toBe('Just now');
  // Asking the formatter only notes the time; the timer is set after a draw, so one must follow.
  await rerender({});
  await pass(60_000);
  expect(result.current).toBe(formatter);
  expect(result.current(later)).toBe('Just now');
  await rerender({});

  await pass(60_000);
  expect(result.current).not.toBe(formatter);
  formatter = result.current;
  expect(formatter(first)).toMatch(/10:00/);
  // Nobody asked the new formatter about the later time. It was noted before and is still
  // remembered, so it runs out a minute after the first.
  await pass(60_000);
  expect(result.current).not.toBe(formatter);
  expect(result.current(later)).toMatch(/10:01/);
});
