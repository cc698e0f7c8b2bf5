/*
 * Drives the retry schedule and the failure notice through a fake device that can refuse
 * operations. The first test binds the retry once, refuses a write and steps fake time past each
 * delay, counting what the device was asked. The second feeds results into the shared notice flag
 * and checks which of them reach the subscriber.
 */
import { device } from '@/testing/fake-device';
import { leaveFor } from '@/testing/fake-foreground';
import {
  claimKeepEcho,
  type KeepKind,
  releaseKeepEcho,
  reportKeep,
  spendKeepEcho,
  subscribeKeepMiss,
} from './keep-echo';
import { bindKvRetry } from './kv-retry';
import { setKv } from './kv-store';

test('refused writes are tried ever more rarely, at once after a longer absence, and afresh once landed', async () => {
  const landed = jest.fn();
  const second = jest.fn();
  bindKvRetry(landed);
  bindKvRetry(second);
  const triesWithin = async (ms: number) => {
    device.tried = [];
    await jest.advanceTimersByTimeAsync(ms);
    return device.tried.length;
  };

  device.refuses = () => true;
  await setKv('k', 'v');
  // The wait doubles from one minute, and 16 is capped at 10. Stopping one millisecond short shows
  // that no try comes early.
  for (const minutes of [1, 2, 4, 8, 10, 10]) {
    expect(await triesWithin(minutes * 60_000 - 1)).toBe(0);
    expect(await triesWithin(1)).toBe(1);
  }

  device.refuses = () => false;
  leaveFor(29_999);
  expect(await triesWithin(0)).toBe(0);
  leaveFor(30_000);
  expect(await triesWithin(0)).toBe(1);
  expect(landed).toHaveBeenCalledTimes(1);
  // The second bind returned early, so its callback was never registered.
  expect(second).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);

  device.refuses = () => true;
  await setKv('k', 'v');
  expect(await triesWithin(60_000)).toBe(1);
});

test('a streak of failures is told once, whoever tells it', () => {
  const told: KeepKind[] = [];
  subscribeKeepMiss((kind) => told.push(kind));
  reportKeep(false, 'mark');
  reportKeep(false, 'pref');
  expect(claimKeepEcho(false)).toBe(false);
  expect(told).toEqual(['mark']);

  reportKeep(true, 'entry');
  // The landed write ended the streak, so this claim takes the notice itself and nothing is
  // emitted.
  expect(claimKeepEcho(false)).toBe(true);
  reportKeep(false, 'pref');
  releaseKeepEcho();
  reportKeep(false, 'entry');
  reportKeep(true, 'entry');
  spendKeepEcho();
  reportKeep(false, 'pref');
  expect(told).toEqual(['mark', 'entry']);
});
