/** A phone draws the focus of a keyboard or a remote by itself. */
export function FocusRing() {
  return null;
}
