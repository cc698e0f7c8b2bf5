import { createBroadcast } from './broadcast';

/** A start that shows nothing for so long has failed, and what waits for it may be what helps. */
const LONGEST_MS = 10_000;

let awaited = false;
const drawn = createBroadcast<void>();

/** From here on nothing counts as idle until the first screen is drawn. */
export function awaitFirstFrame(): void {
  awaited = true;
  setTimeout(tellFirstFrame, LONGEST_MS);
}

export function tellFirstFrame(): void {
  awaited = false;
  drawn.emit();
}

export function firstFrameIsDrawn(): boolean {
  return !awaited;
}

/** Calls back when the first screen is there, at once if it is. Returns the function that withdraws the callback. */
export function afterFirstFrame(callback: () => void): () => void {
  if (!awaited) {
    callback();
    return () => undefined;
  }
  const unsubscribe = drawn.subscribe(() => {
    unsubscribe();
    callback();
  });
  return unsubscribe;
}
