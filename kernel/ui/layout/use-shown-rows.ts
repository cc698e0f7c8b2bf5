import { useLayoutEffect, useRef, useState } from 'react';

export interface ShownRows<T> {
  rows: readonly T[];
  /** How many rows wait below. */
  left: number;
  expanded: boolean;
  /** Shows one step more and returns the rows shown then. */
  grow: () => readonly T[];
  fold: () => void;
}

/** A long list shown step by step. The reset key names the list: its filter, its search, its account. */
export function useShownRows<T>(items: readonly T[], step: number, resetKey = ''): ShownRows<T> {
  const [page, setPage] = useState({ step, resetKey, count: step });
  if (page.step !== step || page.resetKey !== resetKey) {
    setPage({ step, resetKey, count: step });
  }

  // Two presses before the next draw add two steps, so the presses count on here.
  const latest = useRef({ items, count: page.count });
  useLayoutEffect(() => {
    latest.current = { items, count: page.count };
  });

  const show = (count: number) => {
    latest.current.count = count;
    setPage({ step, resetKey, count });
    return firstRows(latest.current.items, count);
  };

  const rows = firstRows(items, page.count);
  return {
    rows,
    left: items.length - rows.length,
    expanded: page.count > step,
    grow: () => show(latest.current.count + step),
    fold: () => {
      show(step);
    },
  };
}

function firstRows<T>(items: readonly T[], count: number): readonly T[] {
  return items.length > count ? items.slice(0, count) : items;
}
