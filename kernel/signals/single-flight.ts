type SingleFlight<T> = (force?: boolean) => Promise<T>;

type KeyedSingleFlight<K, T> = (key: K, force?: boolean) => Promise<T>;

/** Runs the work at the first call and hands that same result, a failure too, to every later one. */
export function createOnce<T>(work: () => T): () => T {
  let kept: { result: T } | null = null;
  return () => {
    kept ??= { result: work() };
    return kept.result;
  };
}

/** Concurrent callers share one run; a forced call waits for it and then shares one fresh run. */
export function createSingleFlight<T>(task: () => Promise<T>): SingleFlight<T> {
  const run = createKeyedSingleFlight(task);
  return (force) => run(undefined, force);
}

/** As a single flight, for each key apart. */
export function createKeyedSingleFlight<K, T>(
  task: (key: K) => Promise<T>,
): KeyedSingleFlight<K, T> {
  const running = new Map<K, Promise<T>>();

  function start(key: K): Promise<T> {
    const run = task(key);
    running.set(key, run);
    // Gone before the callers hear, so that whoever calls next starts afresh.
    const settle = () => running.delete(key);
    run.then(settle, settle);
    return run;
  }

  return async (key, force = false) => {
    const current = running.get(key);
    if (!current) return start(key);
    if (!force) return current;
    await current.catch(() => undefined);
    return running.get(key) ?? start(key);
  };
}
