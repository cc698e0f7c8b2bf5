/** Waits no longer than until the signal fires, and rejects then; what was waited for goes on by itself. */
export function cutShort<T>(wait: Promise<T>, signal: AbortSignal): Promise<T> {
  return new Promise((resolve, reject) => {
    const stop = () => reject(new Error('aborted'));
    const free = () => signal.removeEventListener('abort', stop);
    wait.then(resolve, reject).finally(free);
    if (signal.aborted) stop();
    else signal.addEventListener('abort', stop, { once: true });
  });
}
