import { isSignedInSession, type Session } from '@/kernel/session/session-record';

/** As whom a micro-app's page, and what it asks for, runs. */
export interface RuntimeSessionUser {
  userId: string;
  username: string;
  tenant_id: string;
  signedIn: boolean;
}

const TENANT = 'tenant_guest';

export function runtimeSessionUser(session: Session): RuntimeSessionUser {
  if (!isSignedInSession(session)) {
    return { userId: 'guest_anonymous', username: 'guest', tenant_id: TENANT, signedIn: false };
  }
  const { userId, username } = session;
  return { userId, username: username ?? userId, tenant_id: TENANT, signedIn: true };
}

/** What a page may know of the session: never what would let it act in the user's name. */
export function pageSession(session: Session): object {
  if (!isSignedInSession(session)) return { kind: session.kind };
  const { token, refreshToken, ...known } = session;
  return known;
}
