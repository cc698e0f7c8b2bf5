/*
 * Follows a trail through recording, clearing, restoring and a change of day, on a fake clock and
 * device. The clock starts at noon, so the seconds that tests let pass never reach another day.
 */
import { device } from '@/testing/fake-device';
import { signInAs } from '@/testing/sign-in-as';
import { clearWonderTrail, loadWonderTrail, recordWonderStep, restoreWonderTrail } from './trail';

const labels = async () => (await loadWonderTrail()).map(({ label }) => label);

beforeEach(() => {
  jest.setSystemTime(new Date(2026, 4, 1, 12));
  signInAs('ana');
});

test('the trail keeps the eight newest steps, each once', async () => {
  // The blank label makes no step, the second "a" replaces the first, and 60 characters become 48.
  // With the roam step, which differs by kind, ten remain, and c and b fall off the end.
  for (const label of [...'abcdefgh', 'a', ' ', 'x'.repeat(60)]) {
    await recordWonderStep('spark', label);
    await jest.advanceTimersByTimeAsync(1000);
  }
  await recordWonderStep('roam', 'a', ' ');
  expect(await labels()).toEqual(['a', 'x'.repeat(48), 'a', ...'hgfed']);
  expect((await loadWonderTrail())[0]).not.toHaveProperty('contentId');
});

test('a cleared trail comes back on the same day alone, and old days go', async () => {
  await recordWonderStep('play', 'before');
  const snapshot = await clearWonderTrail();
  await jest.advanceTimersByTimeAsync(1000);
  await recordWonderStep('play', 'after');
  expect(await restoreWonderTrail(snapshot)).toBe(true);
  expect(await labels()).toEqual(['after', 'before']);

  jest.setSystemTime(new Date(2026, 4, 2, 12));
  expect(await restoreWonderTrail(snapshot)).toBe(false);
  expect(await labels()).toEqual([]);
  // The first write of the new day sweeps the old key; the load before it only read.
  await recordWonderStep('play', 'new');
  expect([...device.values.keys()].filter((key) => key.includes('trail.u.'))).toEqual([
    'orvanta.wonder.trail.u.ana.en.20260502',
  ]);
});

test('what could not be read is not written over', async () => {
  await recordWonderStep('make', 'first');
  const before = new Map(device.values);
  signInAs('ben');
  device.refuses = (operation) => operation === 'read';
  // With the read refused, the step is dropped instead of replacing a trail nobody could see.
  await recordWonderStep('make', 'second');
  device.refuses = () => false;
  expect(device.values).toEqual(before);
});
