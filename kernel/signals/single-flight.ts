export type SingleFlight<T> = (force?: boolean) => Promise<T>;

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
  let running: Promise<T> | null = null;

  function start(): Promise<T> {
    const run = task();
    running = run;
    const settle = () => {
      if (running === run) running = null;
    };
    run.then(settle, settle);
    return run;
  }

  return async (force = false) => {
    const current = running;
    if (!current) return start();
    if (!force) return current;
    await current.catch(() => undefined);
    return running ?? start();
  };
}

export type KeyedSingleFlight<K, T> = (key: K, force?: boolean) => Promise<T>;

export function createKeyedSingleFlight<K, T>(
  task: (key: K) => Promise<T>,
): KeyedSingleFlight<K, T> {
  const flights = new Map<K, SingleFlight<T>>();

  function flightOf(key: K): SingleFlight<T> {
    const known = flights.get(key);
    if (known) return known;
    const flight = createSingleFlight(async () => {
      try {
        return await task(key);
      } finally {
        // Gone before the callers hear, so that whoever calls next starts afresh.
        if (flights.get(key) === flight) flights.delete(key);
      }
    });
    flights.set(key, flight);
    return flight;
  }

  return (key, force) => flightOf(key)(force);
}
