/** A phone opens its browser whenever it is asked to: it needs no window beforehand. */
export function holdWindow(): Window | null {
  return null;
}
