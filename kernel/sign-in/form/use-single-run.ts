import { useRef } from 'react';

/** Drops a start while the last run is under way: a second tap comes before the form is drawn busy. */
export function useSingleRun(): (run: () => Promise<void>) => void {
  const running = useRef(false);
  return (run) => {
    if (running.current) return;
    running.current = true;
    const settle = () => {
      running.current = false;
    };
    run().then(settle, settle);
  };
}
