/*
 * Checks the window arithmetic of `rowsNear`, mostly with 100 rows that take 100 points each, gap
 * included.
 */
import { ALL_ROWS, rowsNear } from './rows-near';

const GAP = 10;
const WINDOW = 1000;
const near = (top: number, heights: (number | undefined)[] = Array(100).fill(90)) =>
  rowsNear({ heights, gap: GAP, top, windowHeight: WINDOW });

test('rows within one and a half windows of the view are drawn, and the others leave their room', () => {
  expect(near(0)).toEqual({ from: 0, above: 0, to: 25, below: 7500 });
  // Drawing reaches 1500 points beyond the window: row 34 ends at -5000 + 3400 + 90 = -1510 and is
  // left out, while row 35 ends at -1410 and is drawn.
  expect(near(-5000)).toEqual({ from: 35, above: 3500, to: 75, below: 2500 });
  expect(near(-9500)).toMatchObject({ from: 80, above: 8000, below: 0 });
});

test('what comes at the end is drawn at once when the end is near', () => {
  expect(near(-9500).to).toBe(ALL_ROWS.to);
  expect(near(0, [90, 90])).toEqual(ALL_ROWS);
});

test('a row that was never drawn is, or its height would never be known', () => {
  const heights: (number | undefined)[] = Array(100).fill(90);
  heights[3] = undefined;
  heights[97] = undefined;
  expect(near(-5000, heights)).toMatchObject({ from: 3, to: 98, below: 200 });
});
