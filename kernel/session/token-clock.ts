import { loadedSessionStamp } from './session-storage';

/** A token is renewed this long before it expires. */
export const RENEW_LEAD_MS = 120_000;
/** A token that does not say when it expires is renewed at this age. */
export const UNDATED_LIFETIME_MS = 1_800_000;

const NOTHING_HELD = { token: null, since: 0 };

let held: { token: string | null; since: number } = NOTHING_HELD;

/** A token restored at start is as old as its stored record; any other counts from its first sight. */
export function tokenHeldSince(token: string | null): number {
  if (token === null) {
    held = NOTHING_HELD;
  } else if (token !== held.token) {
    const now = Date.now();
    held = { token, since: Math.min(loadedSessionStamp(token) ?? now, now) };
  }
  return held.since;
}

export function tokenHeldMs(token: string | null): number {
  return token === null ? 0 : Math.max(0, Date.now() - tokenHeldSince(token));
}
