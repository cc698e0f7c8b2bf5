/** Runs the work once: when the platform is idle, at the latest after the delay. Returns its cancel. */
export function runWhenIdle(work: () => void, latestMs = 1500): () => void {
  let done = false;
  const run = () => {
    if (done) return;
    cancel();
    work();
  };
  const timer = setTimeout(run, latestMs);
  const cancelIdle = onIdle(run);
  function cancel(): void {
    done = true;
    clearTimeout(timer);
    cancelIdle();
  }
  return cancel;
}

function onIdle(run: () => void): () => void {
  if (typeof requestIdleCallback === 'function') {
    const id = requestIdleCallback(run);
    return () => cancelIdleCallback(id);
  }
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(run);
  });
  return () => cancelAnimationFrame(frame);
}
