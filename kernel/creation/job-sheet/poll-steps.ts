/** How long to wait before each look at a running job: at first it may be done at any moment. */
export const POLL_STEPS_MS = [3_000, 5_000, 8_000, 15_000] as const;

/** From 0. */
export function nextPollDelay(attempt: number): number {
  return POLL_STEPS_MS[Math.max(attempt, 0)] ?? 15_000;
}
