/** How long to wait before each look at a running job: at first it may be done at any moment. */
export const POLL_STEPS_MS = [3_000, 5_000, 8_000, 15_000] as const;

/** From 0. */
export function nextPollDelay(attempt: number): number {
  return POLL_STEPS_MS[Math.max(attempt, 0)] ?? 15_000;
}

/** Calls at those distances until it is told to end. A look does not wait for the last answer, which may never come. */
export function lookAgainAndAgain(look: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = (attempt: number) => {
    timer = setTimeout(() => {
      look();
      wait(attempt + 1);
    }, nextPollDelay(attempt));
  };
  wait(0);
  return () => clearTimeout(timer);
}
