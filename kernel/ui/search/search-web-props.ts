/** A browser's landmark around a search; phones know none. */
export function searchLandmark(_label: string | undefined): object {
  return {};
}

/** For buttons beside the input. On a phone a tap on a button leaves the input its focus anyway. */
export const KEEP_FOCUS: object = {};
