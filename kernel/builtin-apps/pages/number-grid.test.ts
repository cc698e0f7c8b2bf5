/*
 * Checks the slide function alone, without the page's markup, on boards of sixteen numbers in
 * reading order.
 */
import { SLIDE_SCRIPT } from './number-grid-script';

type Slid = { board: number[]; gained: number; merged: number[] } | null;
const slide: (board: number[], direction: string) => Slid = new Function(
  `${SLIDE_SCRIPT} return slide;`,
)();

const EMPTY = [0, 0, 0, 0];

test.each([
  ['alike ones meet', [0, 2, 0, 2], [4, 0, 0, 0], 4],
  ['each one meets only once', [2, 2, 2, 2], [4, 4, 0, 0], 8],
  ['the one at the edge first', [2, 2, 2, 0], [4, 2, 0, 0], 4],
  ['what has just met stays', [4, 2, 2, 0], [4, 4, 0, 0], 4],
  ['others only move', [0, 2, 0, 4], [2, 4, 0, 0], 0],
])('%s', (_, line, slid, gained) => {
  const rest = [...EMPTY, ...EMPTY, ...EMPTY];
  expect(slide([...line, ...rest], 'left')).toMatchObject({ board: [...slid, ...rest], gained });
  // The same line reversed, now in the bottom row and slid right, has to give the mirrored result.
  const mirrored = [...rest, ...line.toReversed()];
  expect(slide(mirrored, 'right')?.board).toEqual([...rest, ...slid.toReversed()]);
});

// The first column reads 2, 2, 0, 8: up gives 4, 8 from the top, down the same two at the bottom.
// All tiles already stand at the left edge.
test('up and down move columns, and a board that cannot move says so', () => {
  const column = [2, 0, 0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 8, 0, 0, 0];
  expect(slide(column, 'up')?.board).toEqual([4, 0, 0, 0, 8, ...EMPTY, ...EMPTY, 0, 0, 0]);
  expect(slide(column, 'down')?.board).toEqual([...EMPTY, ...EMPTY, 4, 0, 0, 0, 8, 0, 0, 0]);
  expect(slide(column, 'left')).toBeNull();
});
