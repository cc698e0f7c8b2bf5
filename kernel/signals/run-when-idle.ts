import { afterFirstFrame } from './first-frame';

/**
 * Runs the work once: when the platform is idle and the first screen is there, at the latest after the delay. Returns
 * its cancel.
 */
export function runWhenIdle(work: () => void, latestMs = 1500): () => void {
  let done = false;
  const run = () => {
    if (done) return;
    cancel();
    work();
  };
  const timer = setTimeout(run, latestMs);
  let cancelIdle = () => {};
  const cancelWait = afterFirstFrame(() => {
    cancelIdle = onIdle(run);
  });
  function cancel(): void {
    done = true;
    clearTimeout(timer);
    cancelWait();
    cancelIdle();
  }
  return cancel;
}

function onIdle(run: () => void): () => void {
  const tellsIdle = typeof requestIdleCallback === 'function';
  let idle = 0;
  let frame = requestAnimationFrame(() => {
    // Waits until the next frame has begun, because this one is painted by then. A browser calls itself idle even
    // before that.
    frame = requestAnimationFrame(() => {
      if (tellsIdle) idle = requestIdleCallback(run);
      else run();
    });
  });
  return () => {
    cancelAnimationFrame(frame);
    if (tellsIdle) cancelIdleCallback(idle);
  };
}
