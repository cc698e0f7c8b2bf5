import type { GhostClock } from './run-types';

/** The first thing that the probe finds, or null when the time is up. A probe that fails has found nothing. */
export async function pollUntil<T>(
  probe: () => Promise<T | null> | T | null,
  timeoutMs: number,
  intervalMs: number,
  clock: GhostClock,
  signal?: AbortSignal,
): Promise<T | null> {
  const deadline = clock.now() + timeoutMs;
  for (;;) {
    const found = await foundBy(probe);
    if (found !== null) return found;
    if (clock.now() + intervalMs > deadline) return null;
    await clock.sleep(intervalMs, signal);
  }
}

async function foundBy<T>(probe: () => Promise<T | null> | T | null): Promise<T | null> {
  try {
    return (await probe()) ?? null;
  } catch {
    return null;
  }
}
