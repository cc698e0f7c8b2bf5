import { accessTokenExpiresAt } from './access-token';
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

/**
 * When the token is spent, or null while nobody can tell. On a device whose clock is ahead a token would be spent when
 * it is received: then its date says nothing.
 */
export function tokenSpentAt(token: string | null): number | null {
  const expiresAt = accessTokenExpiresAt(token);
  return expiresAt !== null && expiresAt > tokenHeldSince(token) ? expiresAt : null;
}

export function tokenDueAt(token: string | null): number {
  const since = tokenHeldSince(token);
  const spentAt = tokenSpentAt(token);
  if (spentAt === null) return since + UNDATED_LIFETIME_MS;
  // One that lives shorter than the lead is renewed half way.
  return Math.max(spentAt - RENEW_LEAD_MS, (since + spentAt) / 2);
}
