/** A plain object: the types of react-native know neither the role nor the mouse. */
export function searchRow(label: string | undefined): object {
  return { role: 'search', 'aria-label': label, onMouseDown: keepFocus };
}

/** A browser takes the focus from the input for whatever else the mouse, or a tap, goes down on. */
function keepFocus(event: MouseEvent): void {
  if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
}
