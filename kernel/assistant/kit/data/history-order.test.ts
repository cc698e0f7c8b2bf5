/*
 * Checks where a line's time comes from, and how rows without one are spread among the others.
 */
import { lineRecency, orderHistoryRows } from './history-order';

test.each([
  ['u-1700000000000', undefined, 1_700_000_000_000],
  ['u-1700000000000', 5, 5],
  ['a-000', undefined, null],
  ['a-12b', Number.NaN, null],
  ['c-lx2f-1', 0, null],
  ['u-seed', undefined, null],
])('the time of %s, said to be of %s', (id, at, time) => {
  expect(lineRecency({ id, at })).toBe(time);
});

// In the second row a3, a2 and a1 weigh 1, 3 and 5 against 3 for x, so x follows a2.
test.each([
  ['a1 a3 a2', 0, 'a3 a2 a1'],
  ['a1 a2 a3 x', 0, 'a3 a2 x a1'],
  ['a1 a2 y x', 0, 'a2 x a1 y'],
  ['y x', 0, 'x y'],
  ['a1 a3 a2', 2.5, 'a3 a2'],
])('the rows %s, %s of them, stand as %s', (ids, cap, ordered) => {
  const rows = ids.split(' ').map((name) => ({ name, line: { id: name.replace('a', 'a-') } }));
  const names = orderHistoryRows(rows, cap).map(({ name }) => name);
  expect(names.join(' ')).toBe(ordered);
});
