/*
 * Checks the favorites against the fake device: their order, their cap and a change of account
 * during a press.
 */
import { device } from '@/testing/fake-device';
import { signInAs } from '@/testing/sign-in-as';
import {
  dropWorkFavorite,
  listFavoredWorkIds,
  restoreWorkFavorite,
  toggleWorkFavorite,
} from './work-favorites';

test('a star that is taken off can go back to its place', async () => {
  signInAs('ana');
  for (const id of ['a', 'b', 'c']) expect(await toggleWorkFavorite(id)).toBe(true);
  // New stars go first, so the list is c, b, a here and b stands at 1.
  expect(await dropWorkFavorite(' b ')).toEqual({ starred: false, at: 1 });
  expect(await dropWorkFavorite('b')).toEqual({ starred: false, at: -1 });
  expect(await restoreWorkFavorite('b', 1)).toBe(true);
  expect(await listFavoredWorkIds()).toEqual(['c', 'b', 'a']);
  expect(await toggleWorkFavorite('c')).toBe(false);
  expect(await listFavoredWorkIds()).toEqual(['b', 'a']);
});

test('the list holds two hundred, of which the oldest falls off', async () => {
  const ids = Array.from({ length: 200 }, (_, at) => `j${at}`);
  // The empty string and the 7 are dropped on reading. That leaves 200 ids, and one more pushes
  // out j199.
  device.values.set('orvanta.create.work-favs.u.ben', JSON.stringify([...ids, '', 7]));
  signInAs('ben');
  await toggleWorkFavorite('new');
  const stars = await listFavoredWorkIds();
  expect([stars.length, stars[0], stars.at(-1)]).toEqual([200, 'new', 'j198']);
  await dropWorkFavorite('j150');
  // 900 lies beyond the 199 ids left, so the star goes to the end.
  await restoreWorkFavorite('j150', 900);
  expect((await listFavoredWorkIds()).at(-1)).toBe('j150');
});

test('a press during a change of the account changes nobody’s stars', async () => {
  device.values.set('orvanta.create.work-favs.u.cleo', '["a"]');
  signInAs('cleo');
  // Each press notes its workspace at once, but its update finds dora's and does nothing.
  const presses = [toggleWorkFavorite('b'), dropWorkFavorite('a')] as const;
  signInAs('dora');
  expect(await Promise.all(presses)).toEqual([false, { starred: true, at: -1 }]);
  expect(await listFavoredWorkIds()).toEqual([]);
});
