/** Rejects as soon as `stop` fires: the user has the page then. */
export function pause(ms: number, stop: AbortSignal): Promise<void> {
  return new Promise((resolve, reject) => {
    const end = () => {
      clearTimeout(timer);
      reject(new Error('stopped'));
    };
    const timer = setTimeout(() => {
      stop.removeEventListener('abort', end);
      resolve();
    }, ms);
    if (stop.aborted) end();
    else stop.addEventListener('abort', end, { once: true });
  });
}

/** Pages take a moment to draw what an action led to. */
export async function comesTrue(check: () => boolean, stop: AbortSignal): Promise<boolean> {
  for (let look = 0; look < 8; look++) {
    if (check()) return true;
    await pause(80, stop);
  }
  return check();
}
