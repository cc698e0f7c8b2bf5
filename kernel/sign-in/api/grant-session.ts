import { createSignedInSession, type Session } from '@/kernel/session/session-record';
import { resetGuestCarry } from '@/kernel/workspace/guest-carry';
import type { AuthGrant } from './auth-grant';

/** The session of a grant, not yet written. What was made as a guest may move into the account again. */
export function grantToSession({ accessToken, refreshToken, sessionId, user }: AuthGrant): Session {
  resetGuestCarry();
  return createSignedInSession(accessToken, user.id, { ...user, refreshToken, sessionId });
}
