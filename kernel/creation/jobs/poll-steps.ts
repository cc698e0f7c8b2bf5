/** How long to wait before each look at a running job: at first it may be done at any moment. */
const POLL_STEPS_MS = [3_000, 5_000, 8_000, 15_000] as const;

/** From 0. */
function nextPollDelay(attempt: number): number {
  return POLL_STEPS_MS[Math.max(attempt, 0)] ?? 15_000;
}

/**
 * A timer that calls `look` after each of these waits, as long as there are ids to watch. When the ids change, it
 * begins again with the shortest wait. It doesn't wait for the last answer, which may never come.
 */
export function createPollClock(look: () => void) {
  let roster = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = (attempt: number) => {
    timer = setTimeout(() => {
      wait(attempt + 1);
      look();
    }, nextPollDelay(attempt));
  };
  return function set(ids: readonly string[], { afresh = false } = {}): void {
    const next = ids.join();
    if (next === roster && !afresh) return;
    roster = next;
    clearTimeout(timer);
    if (next) wait(0);
  };
}
