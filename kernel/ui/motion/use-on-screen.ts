/** Neither a phone nor this kit's browser build watches views: whatever is mounted counts as on screen. */
export function useOnScreen(): { ref: (view: unknown) => void; onScreen: boolean } {
  return ON_SCREEN;
}

const ON_SCREEN = { ref: () => {}, onScreen: true };
