/*
 * Checks the list helpers: stepping finds nothing past either end or from an unknown name, a
 * dropped item gives way to its follower or else its predecessor, and growing filters before it
 * steps.
 */
import { dropFromList, growList, stepInList } from './list-steps';

const list = ['a', 'b', 'c'].map((id) => ({ id }));

test.each([
  ['a', 1, 'b'],
  ['b', -1, 'a'],
  ['a', -1, undefined],
  ['c', 1, undefined],
  ['x', 1, undefined],
])('from %s by %i is %s', (id, by, found) => {
  expect(stepInList(list, id, by)?.id).toBe(found);
});

test.each([
  ['a', 'b'],
  ['c', 'b'],
  ['x', undefined],
])('in the place of %s comes %s', (id, next) => {
  expect(dropFromList(list, id).next?.id).toBe(next);
});

test('a grown list leaves out what was dropped and steps on', () => {
  // With "b" dropped, the step from "a" lands on "c".
  const { list: grown, next } = growList(list, 'a', new Set(['b']));
  expect([grown.map(({ id }) => id), next?.id]).toEqual([['a', 'c'], 'c']);
});
