import { useEffect, useState } from 'react';

type LatestRun = <T>(
  load: () => T | Promise<T>,
  apply: (result: T) => void,
  onError?: () => void,
) => Promise<void>;

/** Runs the loads of one screen: only the last one started may apply, and only while the screen is there. */
export function useLatestRun(): LatestRun {
  const [runs] = useState(createLatestRun);
  useEffect(() => runs.attach(), [runs]);
  return runs.run;
}

function createLatestRun() {
  let last = 0;
  let mounted = true;

  const run: LatestRun = async (load, apply, onError) => {
    last += 1;
    const ticket = last;
    const isCurrent = () => mounted && ticket === last;
    let result: Awaited<ReturnType<typeof load>>;
    try {
      result = await load();
    } catch {
      if (isCurrent()) onError?.();
      return;
    }
    if (isCurrent()) apply(result);
  };

  const attach = () => {
    mounted = true;
    return () => {
      mounted = false;
    };
  };

  return { run, attach };
}
