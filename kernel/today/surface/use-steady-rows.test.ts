/*
 * Checks the order in which `keepInView` merges the shown rows with those of the store.
 */
import { keepInView } from './use-steady-rows';

const rows = (ids: string) => ids.split(' ').map((id) => ({ id }));
const idNow = (id: string) => (id === 'note_1' ? 'wn_1' : id);

// In the first case a to e fill the five places in view, so 'new' lands below them, ahead of f as
// in the store.
test.each([
  ['what came by itself', 'a b c d e f', 'new a b c d e f', 'a b c d e new f'],
  ['what was written', 'a b', 'note_2 b a', 'note_2 a b'],
  ['a draft that has landed', 'note_1 a b', 'a wn_1 b', 'wn_1 a b'],
  ['a draft that another row proves to be', 'note_1 wn_1 a', 'wn_1 a', 'wn_1 a'],
  ['what is gone', 'a b c', 'c', 'c'],
  ['another list', 'a b', 'c d', 'c d'],
])('%s has its place', (_, shown, now, expected) => {
  expect(keepInView(rows(shown), rows(now), idNow)).toEqual(rows(expected));
});
