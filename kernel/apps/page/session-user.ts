import { isSignedInSession, type Session } from '@/kernel/session/session-record';

/** The user for whom a micro-app's page runs and sends its requests. */
export interface RuntimeSessionUser {
  userId: string;
  username: string;
  tenant_id: string;
  signedIn: boolean;
}

const TENANT = 'tenant_guest';

/** Some people's name is their e-mail address, which only pages of the platform get to know. */
export function runtimeSessionUser(session: Session, isOfficial = true): RuntimeSessionUser {
  if (!isSignedInSession(session)) {
    return { userId: 'guest_anonymous', username: 'guest', tenant_id: TENANT, signedIn: false };
  }
  const { userId, username } = session;
  const name = isOfficial || !isEmail(username) ? username : undefined;
  return { userId, username: name ?? userId, tenant_id: TENANT, signedIn: true };
}

/**
 * What a page may know of the session: never what would let it act in the user's name, and how to write to him only
 * where the platform itself has made the page.
 */
export function pageSession(session: Session, isOfficial: boolean): object {
  if (!isSignedInSession(session)) return { kind: session.kind };
  const { token, refreshToken, ...known } = session;
  if (isOfficial) return known;
  const { sessionId, ...told } = known;
  return Object.fromEntries(Object.entries(told).filter(([, value]) => !isEmail(value)));
}

function isEmail(text: string | undefined): boolean {
  return text?.includes('@') === true;
}
