/*
 * Checks releasing and undoing against the real satchel, with two accounts and the toasts that
 * were shown.
 */
import { keepWonderSpark, wonderSatchel } from '@/kernel/wonder/sparks/satchel';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { releaseSparks } from './release-sparks';

const spark = (id: string): WonderSpark => ({
  ...{ id, title: id, kicker: 'k', body: 'b', prompt: 'p' },
  lane: 'satchel',
  icon: 'spark',
  tone: 'violet',
  category: 'notes',
  route: 'create',
});
const held = async () => (await wonderSatchel.load()).map(({ id }) => id).join('');
const undo = () => lastToast()?.action?.onPress();

test('released sparks are told by their number and come back to their places, but to no other account', async () => {
  signInAs('ana');
  // Kept in reverse, because the newest comes first: the satchel then reads 'abcd'.
  for (const id of ['d', 'c', 'b', 'a']) await keepWonderSpark(spark(id));
  const listed = (await wonderSatchel.load()).filter(({ id }) => 'bd'.includes(id));
  // 'b' leaves place 1 of 'abcd', then 'd' leaves place 2 of 'acd'. Undo has to put 'd' back
  // first; the other way round would give 'abdc'.
  await releaseSparks(listed);
  expect([await held(), toasts().at(-1)]).toEqual(['ac', 'Released: 2']);
  undo();
  await settle();
  expect(await held()).toBe('abcd');

  await releaseSparks(listed.slice(0, 1));
  expect(toasts().at(-1)).toContain('b');
  signInAs('ben');
  undo();
  await settle();
  expect(await held()).toBe('');
  const count = toasts().length;
  // Ben holds none of these, so nothing is released and no toast is added.
  await releaseSparks(listed);
  expect(toasts()).toHaveLength(count);
});
