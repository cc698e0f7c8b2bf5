import { useRef, useState } from 'react';

export interface OneRun {
  /** The name of what runs. */
  running: string | null;
  /** Does nothing while another one runs. */
  run(name: string, work: () => Promise<void>): void;
}

/** For rows of which one at a time may be at work. */
export function useOneRun(): OneRun {
  const [running, setRunning] = useState<string | null>(null);
  // A toast may start one long after the screen was drawn.
  const isBusy = useRef(false);

  async function start(name: string, work: () => Promise<void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(name);
    await work().finally(() => {
      isBusy.current = false;
      setRunning(null);
    });
  }

  return { running, run: (name, work) => void start(name, work) };
}
