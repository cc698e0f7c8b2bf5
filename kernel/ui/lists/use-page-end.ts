import { useRef } from 'react';
import type { Paging } from './list-end';

interface PageEnd {
  rows: readonly unknown[];
  /** The last row, and how many there are. */
  end: string;
}

/**
 * The list tells that its end is near each time that somebody comes there, and each time that it gets its rows anew.
 * A page is asked for once: not again because a row of it has changed, nor while it is on its way.
 */
export function usePageEnd(
  page: PageEnd,
  paging: Paging | null | undefined,
  onEndReached: (() => void) | undefined,
): () => void {
  const told = useRef<PageEnd | null>(null);
  return () => {
    if (paging || page.rows.length === 0) return;
    const last = told.current;
    told.current = page;
    if (last?.end !== page.end || last.rows === page.rows) onEndReached?.();
  };
}
