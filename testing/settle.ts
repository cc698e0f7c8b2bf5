// Taken before any test holds the clock.
const nextTurn = setImmediate;

/** Lets all that waits for no timer come to its end. Where views are drawn: `await act(settle)`. */
export function settle(): Promise<void> {
  return new Promise((resolve) => nextTurn(() => resolve()));
}
