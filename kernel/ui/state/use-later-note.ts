import { useEffect, useReducer } from 'react';

/**
 * Holds one note until `resolve` can name its target, then hands both over once. It asks after every draw,
 * since the answer comes with the data that caused the draw.
 */
export function useLaterNote<T>(
  apply: (pendingNote: string, target: T) => void,
  resolve: (pendingNote: string) => T | null | undefined,
): (noteText: string) => void {
  const [pending, note] = useReducer(keepNote, null);
  useEffect(() => {
    if (pending === null) return;
    const target = resolve(pending);
    if (target === null || target === undefined) return;
    note('');
    apply(pending, target);
  });
  return note;
}

function keepNote(_: string | null, noteText: string): string | null {
  return noteText.trim() ? noteText : null;
}
