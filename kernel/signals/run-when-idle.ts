import { afterFirstFrame } from './first-frame';

/**
 * Runs the work once: when the platform is idle, at the latest after the delay. Returns its cancel. As the app starts,
 * both count from the first frame: on a slow device the work would else come before it and hold it up.
 */
export function runWhenIdle(work: () => void, latestMs = 1500): () => void {
  let done = false;
  let cancelTurn = () => {};
  const run = () => {
    if (done) return;
    cancel();
    work();
  };
  const cancelWait = afterFirstFrame(() => {
    const cancelIdle = onIdle(run);
    const timer = setTimeout(run, latestMs);
    cancelTurn = () => {
      clearTimeout(timer);
      cancelIdle();
    };
  });
  function cancel(): void {
    done = true;
    cancelWait();
    cancelTurn();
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
