import { createSignedInSession, type Session } from '@/kernel/session/session-record';
import { writeSession } from '@/kernel/session/session-store';

/** Makes the account the signed-in one until the end of the test. */
export function signInAs(userId: string): Session {
  const session = createSignedInSession(`token-of-${userId}`.padEnd(16, '-'), userId);
  writeSession(session);
  return session;
}
