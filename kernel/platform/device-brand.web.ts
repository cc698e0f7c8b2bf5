/** A browser doesn't tell. */
export function deviceMakers(): string[] {
  return [];
}
