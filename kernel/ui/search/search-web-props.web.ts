// Plain objects: the types of react-native know neither the role nor the mouse.

export function searchLandmark(label: string | undefined): object {
  return { role: 'search', 'aria-label': label };
}

/** A browser hands the focus to whatever the mouse goes down on, unless it is told not to. */
export const KEEP_FOCUS: object = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};
