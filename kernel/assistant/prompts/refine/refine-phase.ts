import { callSafely, type Listener } from '@/kernel/signals/broadcast';
import { createCell } from '@/kernel/signals/cell';

const busy = createCell(false);
let running = 0;

/** Whether a request is being reworded. */
export const isRefinePhaseBusy = busy.get;

/** The listener hears at once how it stands. */
export function subscribeRefinePhase(listener: Listener<boolean>): () => void {
  callSafely(listener, busy.get());
  return busy.subscribe(listener);
}

/** Returns the end of it. */
export function beginRefinePhase(): () => void {
  let isOver = false;
  running += 1;
  busy.set(true);
  return () => {
    if (isOver) return;
    isOver = true;
    running -= 1;
    busy.set(running > 0);
  };
}
