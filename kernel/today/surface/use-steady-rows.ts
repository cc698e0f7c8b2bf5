import { useState } from 'react';
import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';

interface Row {
  id: string;
}

type IdNow = (id: string) => string;

/** As many as can be in view below the head of a room. */
const IN_VIEW = 5;

/**
 * Shows the rows of a store, but keeps the first ones in place when something changes in the background: the user may
 * be about to touch one. When `turn` changes, the rows are shown in the store's order. `idNow` gives the present id of
 * a row.
 */
export function useSteadyRows<R extends Row>(
  rows: readonly R[],
  turn: string,
  idNow: IdNow,
  inView = IN_VIEW,
): readonly R[] {
  const [shown, setShown] = useState({ turn, rows, placed: rows });
  if (shown.turn === turn && shown.rows === rows) return shown.placed;
  const placed = shown.turn === turn ? keepInView(shown.placed, rows, idNow, inView) : rows;
  setShown({ turn, rows, placed });
  return placed;
}

/** What has just been written comes first, what came by itself below the rows in view. */
export function keepInView<R extends Row>(
  shown: readonly R[],
  rows: readonly R[],
  idNow: IdNow,
  most = IN_VIEW,
): readonly R[] {
  const newest = new Map(rows.map((row) => [row.id, row]));
  const idOf = ({ id }: R) => (newest.has(id) ? id : idNow(id));
  const known = new Set(shown.map(idOf));
  const before = shown.slice(0, most).flatMap((row) => newest.get(idOf(row)) ?? []);
  // Two of them may have proved to be one.
  const placed = new Set(before);
  const inView = [...placed];
  if (inView.length === 0) return rows;
  const isWritten = ({ id }: R) => !known.has(id) && isLocalWorkspaceDraftId(id);
  const below = rows.filter((row) => !isWritten(row) && !placed.has(row));
  return [...rows.filter(isWritten), ...inView, ...below];
}
