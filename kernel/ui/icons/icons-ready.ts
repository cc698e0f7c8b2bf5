/** The root layout keeps the splash screen up until this is true. Drawn icons need no font, so it always is. */
export function useFaIconsReady(): boolean {
  return true;
}
