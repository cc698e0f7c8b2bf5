/** Milliseconds since that time. If the clock was set back, the time counts as long ago, never as still to come. */
export function msSince(time: number): number {
  const elapsed = Date.now() - time;
  return elapsed < 0 ? Number.POSITIVE_INFINITY : elapsed;
}
