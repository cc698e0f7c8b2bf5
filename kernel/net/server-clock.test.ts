/*
 * Checks that time since a moment follows the timer while the app runs, and the device's clock
 * once it has been away.
 */
import { leaveFor } from '@/testing/fake-foreground';
import { momentNow, msSinceMoment, noteServerTime, serverTimeAt } from './server-clock';

const HOUR = 3_600_000;
const iso = (ms: number) => new Date(ms).toISOString();

test('while the app runs no clock can be set so that a moment seems older or newer', async () => {
  const server = Date.now();
  noteServerTime(iso(server));
  const then = momentNow();
  jest.setSystemTime(Date.now() - HOUR);
  await jest.advanceTimersByTimeAsync(5000);
  expect([msSinceMoment(then), serverTimeAt(then)]).toEqual([5000, server]);
});

test.each([
  ['went on', 2 * HOUR, 2 * HOUR],
  ['was set back', -2 * HOUR, Number.POSITIVE_INFINITY],
])('while it was away the clock counts, which %s', (_, by, since) => {
  const server = Date.now();
  noteServerTime(iso(server));
  const then = momentNow();
  leaveFor(by);
  // After the clock was set back a new span begins that knows no server time, so the age is
  // infinite; the moment still bears its own.
  expect([msSinceMoment(then), serverTimeAt(then)]).toEqual([since, server]);
});
