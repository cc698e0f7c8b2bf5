/** Milliseconds since then. A clock that was set back makes it long ago, never a moment still to come. */
export function msSince(time: number): number {
  const elapsed = Date.now() - time;
  return elapsed < 0 ? Number.POSITIVE_INFINITY : elapsed;
}
