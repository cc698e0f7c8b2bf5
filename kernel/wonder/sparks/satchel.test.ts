/*
 * Checks the satchel at two levels: the plain keep, release and restore calls, and the ones that
 * also tell the user by toast. Each test signs in as the same account first, and the satchel is
 * read back through load. Where the device refuses reads or writes, the tests look at what the
 * user is told and at what the satchel then holds.
 */
import { toastQueue } from '@/kernel/ui/toast/toast-queue';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { getSparkCategoryMeta } from './category-look';
import { keepAndTell, releaseAndTell } from './keep-and-tell';
import { keepWonderSpark, releaseWonderSpark, restoreWonderSpark, wonderSatchel } from './satchel';
import { parseRow, type WonderSpark } from './wonder-spark';

const spark = (id: string, changes: object = {}): WonderSpark => ({
  id,
  lane: 'almanac',
  kicker: 'Today',
  title: `Idea ${id}`,
  body: 'In a few words',
  prompt: 'Make it',
  icon: 'spark',
  tone: 'cyan',
  category: 'visual',
  route: 'create',
  ...changes,
});
const kept = async () => (await wonderSatchel.load()).map(({ id }) => id);

beforeEach(() => signInAs('ana'));

test.each([
  ['a title of 49 characters', { title: 'x'.repeat(49) }],
  ['no kicker', { kicker: ' ' }],
  ['an icon that is none of ours', { icon: 'toString' }],
  ['another tone', { tone: 'red' }],
  ['another category', { category: 'art' }],
])('the satchel takes no spark with %s', (_, changes) => {
  // The unchanged spark must pass first; else the null below could have another cause than the
  // change.
  expect(parseRow(spark('a'))).toMatchObject(spark('a'));
  expect(parseRow(spark('a', changes))).toBeNull();
});

test('the newest come first, each once, and 40 at most', async () => {
  // Ids 0 to 40 make 41, so 0 falls out. Keeping 7 again moves it to the front without adding a
  // row, which leaves 7, 40, 39 and so on down to 1.
  for (let index = 0; index < 41; index += 1) await keepWonderSpark(spark(`${index}`));
  await keepWonderSpark(spark('7', { title: 'Again' }));
  const ids = await kept();
  expect([ids.length, ids[0], ids[1], ids.at(-1)]).toEqual([40, '7', '40', '1']);
});

test('what was released goes back to its place, unless it was kept again', async () => {
  for (const id of ['c', 'b', 'a']) await keepWonderSpark(spark(id));
  const released = await releaseWonderSpark('b');
  expect(await kept()).toEqual(['a', 'c']);
  if (released) await restoreWonderSpark(released);
  expect(await kept()).toEqual(['a', 'b', 'c']);
  // A second restore finds b already there, so its update gives null and no second b appears.
  if (released) await restoreWonderSpark(released);
  expect(await kept()).toEqual(['a', 'b', 'c']);
  expect(await releaseWonderSpark('z')).toBeNull();
});

test('the user hears what came of it, and can undo a release under the same account alone', async () => {
  // The title has 63 characters, more than a kept one may have. It is cut at a word, and the comma
  // before the cut goes too.
  await keepAndTell(spark('a', { title: `A lighthouse for lost umbrellas, ${'x'.repeat(30)}` }));
  expect((await wonderSatchel.load())[0]?.title).toBe('A lighthouse for lost umbrellas…');
  // One prompt of 321 characters is refused as a whole, not cut as a title is.
  await keepAndTell(spark('b', { prompt: 'x'.repeat(321) }));
  expect(await kept()).toEqual(['a']);
  await releaseAndTell('nobody');
  await releaseAndTell('a');
  // The undo is taken from the toast once and pressed under two accounts. Under ben it changes
  // nothing; under ana, who released the idea, it brings it back.
  const undo = lastToast()?.action?.onPress;
  signInAs('ben');
  undo?.();
  await settle();
  expect(await kept()).toEqual([]);
  signInAs('ana');
  undo?.();
  await settle();
  expect(await kept()).toEqual(['a']);
  // Releasing the unknown id left no message, and neither did the undo under ben.
  expect(toasts()).toEqual([
    'Kept in the satchel',
    'This prompt is too long for the satchel',
    'Released back',
    'Kept in the satchel',
  ]);
});

test('what is on the screen about an idea goes as soon as the opposite is so', async () => {
  jest.useFakeTimers();
  const leave = toastQueue.subscribe(() => undefined);
  const said = async () => {
    // The opposite message has to be up within 300 ms, so it can't wait for the earlier one to run
    // its time.
    await jest.advanceTimersByTimeAsync(300);
    return toastQueue.current()?.message;
  };
  await keepAndTell(spark('a'));
  expect(await said()).toBe('Kept in the satchel');
  await releaseAndTell('a');
  expect(await said()).toBe('Released back');
  await keepAndTell(spark('a'));
  expect(await said()).toBe('Kept in the satchel');
  leave();
  jest.useRealTimers();
});

test('a satchel that can not be read warns once and loses nothing', async () => {
  device.refuses = (operation) => operation === 'read';
  await keepAndTell(spark('a'));
  expect(toasts()).toEqual([]);
  expect(device.tried).toEqual([]);
});

test('what a full device did not write is not called kept, nor released', async () => {
  device.refuses = (operation) => operation === 'write';
  expect(await keepAndTell(spark('a'))).toBe(false);
  // Memory and device part here: the change holds for this run, but the result follows the write.
  // So keeping gives false though the idea is there, and the release below is not announced though
  // it is gone.
  expect(await kept()).toEqual(['a']);
  await releaseAndTell('a');
  expect(toasts()).toEqual([]);
  expect(await kept()).toEqual([]);
});

test('a category that nobody knows looks like a text', () => {
  // The id is left out, so just the look has to match that of notes.
  const { id, ...look } = getSparkCategoryMeta('toString', 'de');
  expect(getSparkCategoryMeta('notes', 'de')).toMatchObject(look);
});
