/*
 * Checks delayed writes against a fake device and fake time. A value is staged for readers first
 * and reaches the device after a pause, at the longest wait, or on an explicit flush. The tests
 * follow the promise given to callers as well as the device's log, since a write that is dropped
 * or overtaken still has to resolve.
 */
import { device } from '@/testing/fake-device';
import { tellAppState } from '@/testing/fake-foreground';
import { dropKvSoon, flushKvSoon, setKvSoon } from './kv-soon';
import { deleteKv, getKv, setKv } from './kv-store';

test('a run of changes is seen at once and costs one write, whose result every caller gets', async () => {
  device.refuses = (operation) => operation === 'write';
  const kept = ['1', '2', '3'].map((value) => setKvSoon('run', value));
  expect(await getKv('run')).toBe('3');
  expect(device.tried).toEqual([]);
  await jest.advanceTimersByTimeAsync(220);
  expect(device.tried).toEqual(['run=3']);
  expect(await Promise.all(kept)).toEqual([false, false, false]);
});

test('changes without a pause are written a second after the first', async () => {
  // Gaps of 100 ms never reach the 220 ms pause. The change at 900 gets min(220, 100), so the ten
  // keys are written together at 1,000.
  for (let at = 0; at < 1_000; at += 100) {
    void setKvSoon(`busy${at}`, 'x');
    expect(device.tried).toEqual([]);
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(device.tried).toHaveLength(10);
});

test('what is pending is written when the app is left, and not after it was dropped', async () => {
  void setKvSoon('leaving', 'x');
  tellAppState('background');
  // If leaving has already started the flush, nothing is pending and this waits for that same
  // flush.
  await flushKvSoon();
  expect(device.tried).toEqual(['leaving=x']);

  const dropped = setKvSoon('dropped', 'x');
  dropKvSoon(['dropped']);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(await dropped).toBe(true);
  expect(device.tried).toEqual(['leaving=x']);
});

test('what was deleted or written since stays so', async () => {
  const late = [setKvSoon('deleted', 'old'), setKvSoon('written', 'old')];
  // Both calls clear the staged mark, so the later flush skips the old values and answers true.
  await Promise.all([deleteKv('deleted'), setKv('written', 'new')]);
  await flushKvSoon();
  expect(Object.fromEntries(device.values)).toEqual({ written: 'new' });
  expect(await Promise.all(late)).toEqual([true, true]);
  expect(await getKv('deleted')).toBeNull();

  void setKvSoon('deleted', 'again');
  await flushKvSoon();
  expect(device.values.get('deleted')).toBe('again');
});
