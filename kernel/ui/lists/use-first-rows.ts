import { useState } from 'react';

/** Up to this many rows the list corrects its guesses by itself. */
const NEAR = 250;
/** Enough rows to fill any screen, and the one after it. */
const FIRST = 50;

/**
 * The list guesses how high the rows are that it has not drawn yet, and those far off keep their first guess: in the
 * midst of thousands it would lose its place and draw hundreds of rows at once. So it meets a few before the others.
 */
export function useFirstRows<T>(rows: readonly T[]) {
  const [hasMet, setHasMet] = useState(false);
  const isLong = rows.length > NEAR;
  if (!hasMet && rows.length > 0 && !isLong) setHasMet(true);
  if (hasMet || !isLong) return { data: rows };
  return { data: rows.slice(0, FIRST), onCommitLayoutEffect: () => setHasMet(true) };
}
