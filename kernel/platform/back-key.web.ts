/** A browser has no back key: its Back button changes the route by itself. */
export function listenToBackKey(_onBack: () => boolean): (() => void) | null {
  return null;
}
