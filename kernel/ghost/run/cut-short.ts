/** Waits for the promise, but rejects as soon as the signal fires. The work behind the promise is not stopped. */
export function cutShort<T>(wait: Promise<T>, signal: AbortSignal): Promise<T> {
  return new Promise((resolve, reject) => {
    const stop = () => reject(new Error('aborted'));
    const free = () => signal.removeEventListener('abort', stop);
    wait.then(resolve, reject).finally(free);
    if (signal.aborted) stop();
    else signal.addEventListener('abort', stop, { once: true });
  });
}
