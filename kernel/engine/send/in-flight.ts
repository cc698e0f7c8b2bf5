import { createCell } from '@/kernel/signals/cell';

/** One send at a time. Its state changes at once, so that two taps in one instant make one send. */
export function createInFlight() {
  const busy = createCell(false);
  let current: AbortController | null = null;

  function end(flight: AbortController) {
    // An earlier send that was stopped must not end the present one.
    if (current !== flight) return;
    current = null;
    busy.set(false);
  }

  return {
    busy,
    async run(work: (signal: AbortSignal) => Promise<void>): Promise<void> {
      if (current) return;
      const flight = new AbortController();
      current = flight;
      busy.set(true);
      try {
        await work(flight.signal);
      } finally {
        end(flight);
      }
    },
    stop(): void {
      const flight = current;
      if (!flight) return;
      flight.abort();
      end(flight);
    },
  };
}
