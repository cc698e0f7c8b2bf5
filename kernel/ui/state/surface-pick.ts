/** What a screen shows: the server's data, its own empty state, or the built-in showcase for guests. */
type Surface = 'live' | 'empty' | 'showcase';

type Rows<T> = readonly T[] | null | undefined;

/** For screens with a list. @public */
export function surfaceForList(signedIn: boolean, rows: Rows<unknown>): Surface {
  return surfaceFor(signedIn, hasRows(rows));
}

/** For screens with a single value. @public */
export function surfaceForValue(signedIn: boolean, liveValue: unknown): Surface {
  return surfaceFor(signedIn, liveValue !== null && liveValue !== undefined);
}

/** The rows of such a screen. @public */
export function pickSurfaceRows<T>(
  signedIn: boolean,
  showcaseRows: readonly T[],
  liveRows: Rows<T>,
): readonly T[] {
  return pickCommunityRows(signedIn ? [] : showcaseRows, liveRows);
}

export function pickCommunityRows<T>(fallbackRows: readonly T[], liveRows: Rows<T>): readonly T[] {
  return hasRows(liveRows) ? liveRows : fallbackRows;
}

function surfaceFor(signedIn: boolean, live: boolean): Surface {
  if (live) return 'live';
  return signedIn ? 'empty' : 'showcase';
}

function hasRows<T>(rows: Rows<T>): rows is readonly T[] {
  return Boolean(rows?.length);
}
