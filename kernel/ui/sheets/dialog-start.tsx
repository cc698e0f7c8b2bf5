/** Phones move the screen reader into a new window by themselves. */
export function DialogStart() {
  return null;
}
