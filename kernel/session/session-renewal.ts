import { getAppEnv } from '@/kernel/env/app-env';
import { createHttp } from '@/kernel/net/http-client';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { parseAccessToken } from './access-token';
import { createSignedInSession, type SignedInSession } from './session-record';
import {
  clearSession,
  loadSession,
  readSession,
  sessionExpiry,
  sessionRefreshToken,
  sessionToken,
  sessionUserId,
  writeSession,
} from './session-store';

const REFRESH_PATH = '/api/v1/auth/refresh';

/** Hears that the server ended the session, whichever tab has noticed it. */
export const subscribeSessionExpiry = (listener: () => void) => sessionExpiry.subscribe(listener);

/** True while listeners hear of a session that expired, false while they hear of a sign-out. */
export function sessionEndingFromExpiry(): boolean {
  return sessionExpiry.isUnderWay();
}

/**
 * After a refused request: resolves to whether it may be sent again. Takes the token that it carried,
 * since another request may have renewed the session already.
 */
export async function renewSession(refusedToken?: string | null): Promise<boolean> {
  const token = sessionToken();
  if (refusedToken && refusedToken !== token) return token !== null;
  return refreshOnce();
}

/** Renews the session before its token expires, unless another tab has done so already. */
export async function renewSessionAhead(): Promise<boolean> {
  const session = readSession();
  if (session.kind === 'signed-in' && (await wasRenewedElsewhere(session))) return true;
  return refreshOnce();
}

const refreshOnce = createSingleFlight(refresh);

async function refresh(): Promise<boolean> {
  const refreshToken = sessionRefreshToken();
  const started = readSession();
  if (!refreshToken || started.kind !== 'signed-in') return false;

  // Sent by a client without a session: with one, a refused refresh would itself ask for a refresh.
  const { apiBaseUrl, timeoutMs } = getAppEnv();
  const http = createHttp({ baseUrl: apiBaseUrl, timeoutMs });
  const answer = await http.post(
    REFRESH_PATH,
    { refresh_token: refreshToken },
    { refusesRedirect: true },
  );
  if (!answer.ok) {
    return answer.status === 401 || answer.status === 403 ? endUnlessRenewed(started) : false;
  }

  const token = parseAccessToken(answer.data);
  const current = readSession();
  if (!token || current.kind !== 'signed-in' || current.userId !== started.userId) return false;
  writeSession(createSignedInSession(token, current.userId, current));
  return true;
}

async function endUnlessRenewed(refused: SignedInSession): Promise<boolean> {
  if (sessionUserId() !== refused.userId) return false;
  if (await wasRenewedElsewhere(refused)) return true;
  // Somebody else may have signed in meanwhile, and their session must stay.
  if (sessionUserId() === refused.userId) expireSession();
  return false;
}

async function wasRenewedElsewhere({ token, userId }: SignedInSession): Promise<boolean> {
  const stored = await loadSession();
  return stored.kind === 'signed-in' && stored.userId === userId && stored.token !== token;
}

/** Ends the session in the same way as when the server refuses it. */
export function expireSession(): void {
  clearSession(true);
}
