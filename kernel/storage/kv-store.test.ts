/*
 * Exercises the store over a fake device whose reads, writes and removals can be refused
 * separately. Refused keys stay in a set that readers, retries and signals consult, so the tests
 * look at the device's values and at what callers are told. The last test covers change
 * announcements, which are separate from writing and are gathered per watcher.
 */
import { device } from '@/testing/fake-device';
import { announceKvChange, subscribeKvChange } from './kv-change';
import {
  deleteKv,
  getKv,
  hasRefusedKv,
  noteKvWrittenElsewhere,
  readKv,
  removeKv,
  retryRefusedKv,
  setKv,
  subscribeKvLanded,
  subscribeKvRefused,
} from './kv-store';

test('a refused write is read back, told once a streak, and lands with a retry', async () => {
  const refused = jest.fn();
  const landed = jest.fn();
  subscribeKvRefused(refused);
  subscribeKvLanded(landed);

  device.refuses = (operation) => operation === 'write';
  expect(await Promise.all([setKv('a', '1'), setKv('b', '2')])).toEqual([false, false]);
  expect(await getKv('a')).toBe('1');
  // The signal goes out when the refused set was empty before; `b` joined after `a`.
  expect(refused).toHaveBeenCalledTimes(1);

  device.refuses = () => false;
  await setKv('c', '3');
  // `c` landed while `a` and `b` were still refused, which is what sends this signal.
  expect(landed).toHaveBeenCalledTimes(1);
  expect(await retryRefusedKv()).toBe(true);
  expect(Object.fromEntries(device.values)).toEqual({ a: '1', b: '2', c: '3' });
  expect(hasRefusedKv()).toBe(false);
  // Landings during a retry pass stay silent, otherwise each would call for another retry.
  expect(landed).toHaveBeenCalledTimes(1);
});

test.each([
  ['deleteKv', deleteKv],
  ['removeKv', removeKv],
])('a refused %s stays gone for readers and is retried as a removal', async (_name, remove) => {
  await setKv('gone', 'old');
  device.refuses = (operation) => operation === 'remove';
  expect(await remove('gone')).toBe(false);
  expect(await getKv('gone')).toBeNull();
  device.refuses = () => false;
  // The failed removal left no value in memory, and a refused key without one is retried as a
  // removal.
  await retryRefusedKv();
  expect(device.values.has('gone')).toBe(false);
});

test('a read tells "none" from "the device failed", and never fails for what was written here', async () => {
  device.refuses = (operation) => operation === 'read';
  expect(await readKv('never')).toEqual({ failed: true, text: null });
  expect(await getKv('never')).toBeNull();
  await setKv('mine', 'x');
  // The write was accepted though reads fail, so the copy in memory answers.
  expect(await readKv('mine')).toEqual({ failed: false, text: 'x' });
  device.refuses = () => false;
  expect(await readKv('never')).toEqual({ failed: false, text: null });
  // Another tab's removal.
  device.values.delete('mine');
  // Memory still holds `x`, but a device that answers is believed over it.
  expect(await readKv('mine')).toEqual({ failed: false, text: null });
});

test('a retry leaves alone what another writer has written meanwhile', async () => {
  device.refuses = (operation) => operation === 'write';
  await Promise.all([setKv('first', 'old'), setKv('second', 'old')]);
  device.refuses = () => false;
  // The pass has listed both keys but is still busy with `first`. The note takes `second` out of
  // the refused set before its turn, so it is skipped.
  const pass = retryRefusedKv();
  device.values.set('second', 'newer');
  noteKvWrittenElsewhere('second');
  await pass;
  expect(device.values.get('second')).toBe('newer');
});

test('changes are told once a window, each watcher hearing of its own keys', () => {
  const byPrefix = jest.fn();
  const byKeys = jest.fn();
  const stop = subscribeKvChange('notes.', byPrefix);
  subscribeKvChange(['pref'], byKeys);

  announceKvChange(['notes.a', 'other']);
  jest.advanceTimersByTime(30);
  announceKvChange(['notes.b']);
  // The window runs from the first change, 30 + 10 = 40 ms; the second announcement joins it
  // without restarting it.
  jest.advanceTimersByTime(10);
  expect(byPrefix.mock.calls).toEqual([[new Set(['notes.a', 'notes.b'])]]);
  expect(byKeys).not.toHaveBeenCalled();

  announceKvChange([null]);
  // Stopping also cancels a delivery that is already due, so the prefix watcher stays at one call.
  stop();
  jest.advanceTimersByTime(40);
  expect(byPrefix).toHaveBeenCalledTimes(1);
  expect(byKeys.mock.calls).toEqual([[null]]);
});
