import { createBroadcast } from '@/kernel/signals/broadcast';
import {
  createGuestSession,
  normalizeSession,
  type Session,
  sameSession,
  userIdOf,
} from './session-record';
import { loadStoredSession, type StoredSession, saveSession } from './session-storage';

/** Tells whether the device has kept a change of the session or refused it. */
export interface SessionKept {
  landed: boolean;
  kind: Session['kind'];
}

let current: Session = createGuestSession();
/** The session at the last check for a change of account. */
let announced: Session = current;
let isExpiring = false;
/** Counts what was written here, so that a load can tell that it was overtaken. */
let writes = 0;

const sessions = createBroadcast<Session>();
const accountChanges = createBroadcast<{ session: Session; before: Session }>();
const expiries = createBroadcast();
const keptNotices = createBroadcast<SessionKept>();

export function readSession(): Session {
  return normalizeSession(current);
}

export function sessionToken(): string | null {
  return current.kind === 'signed-in' ? current.token : null;
}

export function sessionUserId(): string | null {
  return userIdOf(current);
}

export function sessionRefreshToken(): string | null {
  return (current.kind === 'signed-in' && current.refreshToken) || null;
}

export function writeSession(session: Session): void {
  commit({ session, hasExpired: false }, true);
}

/** `hasExpired`: the server has ended the session, and not the user. */
export function clearSession(hasExpired = false): void {
  commit({ session: createGuestSession(), hasExpired }, true);
}

/** Makes the stored record current, unless it could not be read or the session changed meanwhile. */
export async function loadSession(): Promise<Session> {
  const before = writes;
  const stored = await loadStoredSession();
  return stored && writes === before ? commit(stored, false) : readSession();
}

/** Hears every change of the record, a renewed token too. */
export const subscribeSession = sessions.subscribe;

/** Hears sign-ins, sign-outs and switches of account, each with the session before it. */
export function subscribeAccountChange(
  listener: (session: Session, before: Session) => void,
): () => void {
  return accountChanges.subscribe(({ session, before }) => listener(session, before));
}

export const subscribeSessionKept = keptNotices.subscribe;

/** For `session-renewal.ts`, where everybody else finds these two. */
export const sessionExpiry = { subscribe: expiries.subscribe, isUnderWay: () => isExpiring };

function commit({ session: incoming, hasExpired }: StoredSession, persist: boolean): Session {
  const next = normalizeSession(incoming);
  if (sameSession(next, current)) return readSession();
  current = next;
  if (persist) {
    writes += 1;
    // Given to the storage before any listener hears of it, so that one that reads the storage finds the new record.
    saveSession({ session: next, hasExpired }).then(
      (landed) => keptNotices.emit({ landed, kind: next.kind }),
      () => undefined,
    );
  }
  const session = readSession();
  const outer = isExpiring;
  isExpiring = hasExpired;
  sessions.emit(session);
  announceAccount(session);
  isExpiring = outer;
  if (hasExpired) expiries.emit();
  return readSession();
}

function announceAccount(session: Session): void {
  const before = normalizeSession(announced);
  announced = current;
  if (userIdOf(before) !== userIdOf(current)) accountChanges.emit({ session, before });
}
