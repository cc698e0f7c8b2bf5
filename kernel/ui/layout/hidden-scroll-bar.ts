/** On a phone a scroller hides its bars by itself. */
export function useHiddenScrollBar(): object {
  return NOTHING;
}

const NOTHING = {};
