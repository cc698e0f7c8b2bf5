import { useLayoutEffect, useRef } from 'react';

/** Gives what was drawn last to functions that stay the same from one drawing to the next. */
export function useLatest<T>(value: T): () => T {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return () => latest.current;
}
