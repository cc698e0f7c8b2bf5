import { createCell } from '@/kernel/signals/cell';

/** `again` begins the same send anew. */
type Send = (signal: AbortSignal, again: () => void) => Promise<void>;

/** One send at a time. Its state changes at once, so that two taps in one instant make one send. */
export function createInFlight() {
  const current = createCell<AbortController | null>(null);

  async function run(send: Send): Promise<void> {
    if (current.get()) return;
    const flight = new AbortController();
    current.set(flight);
    try {
      await send(flight.signal, () => void run(send));
    } finally {
      // An earlier send that was stopped must not end the present one.
      if (current.get() === flight) current.reset();
    }
  }

  function stop(): void {
    current.get()?.abort();
    current.reset();
  }

  return { current, run, stop };
}
