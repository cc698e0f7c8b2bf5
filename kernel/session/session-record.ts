import { asText } from '@/kernel/net/values';

interface GuestSession {
  kind: 'guest';
}

interface SessionDetails {
  refreshToken?: string;
  sessionId?: string;
  username?: string;
  displayName?: string;
  email?: string;
  did?: string;
}

export interface SignedInSession extends SessionDetails {
  kind: 'signed-in';
  token: string;
  userId: string;
}

export type Session = GuestSession | SignedInSession;

/** Names the account whose data a screen or a cache holds. */
export type SessionIdentityKey = 'guest' | `signed:${string}`;

/** What a caller hands in: any detail may be missing, empty or of another kind. */
type LooseDetails = { [Detail in keyof SessionDetails]?: unknown };

const DETAILS = [
  'refreshToken',
  'sessionId',
  'username',
  'displayName',
  'email',
  'did',
] as const satisfies (keyof SessionDetails)[];

export function createGuestSession(): GuestSession {
  return { kind: 'guest' };
}

/** A blank token or user id gives a guest. */
export function createSignedInSession(
  token: string,
  userId: string,
  details: LooseDetails = {},
): Session {
  const session = { kind: 'signed-in', token: token.trim(), userId: userId.trim() } as const;
  if (!session.token || !session.userId) return createGuestSession();
  return { ...session, ...keptDetails(details) };
}

/** A fresh copy, so that whoever changes it changes nothing else. */
export function normalizeSession(session: Session): Session {
  if (session.kind !== 'signed-in') return createGuestSession();
  return createSignedInSession(session.token, session.userId, session);
}

export function isSignedInSession(session: Session): session is SignedInSession {
  return normalizeSession(session).kind === 'signed-in';
}

/** Whether two normalized records say the same. */
export function sameSession(one: Session, other: Session): boolean {
  if (one.kind === 'guest' || other.kind === 'guest') return one.kind === other.kind;
  return (
    one.token === other.token &&
    one.userId === other.userId &&
    DETAILS.every((detail) => one[detail] === other[detail])
  );
}

export function userIdOf(session: Session): string | null {
  return session.kind === 'signed-in' ? session.userId : null;
}

export function sessionIdentityKey(session: Session): SessionIdentityKey {
  return session.kind === 'signed-in' ? `signed:${session.userId}` : 'guest';
}

function keptDetails(details: LooseDetails): SessionDetails {
  const kept: SessionDetails = {};
  for (const detail of DETAILS) {
    const value = asText(details[detail]);
    if (value !== null) kept[detail] = value;
  }
  return kept;
}
