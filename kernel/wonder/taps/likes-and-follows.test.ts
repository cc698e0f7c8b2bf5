/*
 * Takes one account through marking, counting and clearing, with a device that refuses to delete
 * one of the two stores.
 */
import { device } from '@/testing/fake-device';
import { signInAs } from '@/testing/sign-in-as';
import {
  clearWonderTapsIn,
  countWonderTaps,
  loadWonderLikes,
  setWonderFollow,
  setWonderLike,
} from './likes-and-follows';

test('likes and follows are counted as one, and so is what the device holds on to', async () => {
  signInAs('ana');
  for (const id of ['c1', 'c2', 'c3']) await setWonderLike(id, true);
  await setWonderLike('c1', false);
  await setWonderFollow('m1', true);
  expect(await loadWonderLikes()).toEqual({ c2: true, c3: true });
  expect(await countWonderTaps()).toBe(3);

  // Only the follows can't be deleted, so the two likes count as cleared and the single follow as
  // returning.
  device.refuses = (operation, key) => operation === 'remove' && key.includes('follows');
  expect(await clearWonderTapsIn('u.ana')).toEqual({ cleared: 2, returning: 1 });
  expect(await countWonderTaps()).toBe(0);
});
