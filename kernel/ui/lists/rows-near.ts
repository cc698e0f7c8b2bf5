interface RowsInView {
  /** In points; unknown for a row that has never been drawn. */
  heights: readonly (number | undefined)[];
  gap: number;
  /** Where the first row begins, from the top of the window. */
  top: number;
  windowHeight: number;
}

/** The rows from `from` up to `to` are drawn, and the others leave their room. */
export interface RowsNear {
  from: number;
  to: number;
  above: number;
  below: number;
}

export const ALL_ROWS: RowsNear = { from: 0, to: Number.POSITIVE_INFINITY, above: 0, below: 0 };

/** How many window heights of rows are drawn above and below the view: a fling gets there before the next look. */
const AHEAD = 1.5;

/** Which rows are near enough to be drawn. One of unknown height is, with all between it and the window. */
export function rowsNear({ heights, gap, top, windowHeight }: RowsInView): RowsNear {
  const ahead = AHEAD * windowHeight;
  let from = 0;
  let above = 0;
  for (const height of heights) {
    if (height === undefined || top + above + height > -ahead) break;
    above += height + gap;
    from += 1;
  }
  const total = heights.reduce<number>((sum, height = 0) => sum + height + gap, 0);
  let to = heights.length;
  let below = 0;
  while (to > from) {
    const height = heights[to - 1];
    if (height === undefined || top + total - below - height - gap < windowHeight + ahead) break;
    below += height + gap;
    to -= 1;
  }
  // Rows that come at the end are drawn at once, unless the end is far away.
  return { from, above, below, to: below > 0 ? to : ALL_ROWS.to };
}
