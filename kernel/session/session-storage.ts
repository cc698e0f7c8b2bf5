import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { type KvRead, readKv, setKv } from '@/kernel/storage/kv-store';
import { SESSION_KEY } from '@/kernel/storage/secure-keys';
import { createGuestSession, createSignedInSession, type Session } from './session-record';

const SHORTEST_TOKEN = 16;
const STAND_IN_TOKEN = 'tok_mock';
const SECOND_LOOK_MS = 250;

export interface StoredSession {
  session: Session;
  /** The one before it was ended by the server. Other tabs would take it for a sign-out. */
  hasExpired: boolean;
}

let pending: StoredSession | null = null;
let writing: Promise<boolean> | null = null;
let known: { token: string | null; at: number } = { token: null, at: 0 };

/** The stored record, or null when the device could not read it: that is not the same as a guest. */
export async function loadStoredSession(): Promise<StoredSession | null> {
  // A record that still waits to be written is newer than what a read would find.
  while (writing) await writing;
  const { failed, text } = await readPatiently();
  if (failed) return null;
  const stored = parseJson(text);
  if (stored === undefined) return { session: createGuestSession(), hasExpired: false };
  const session = storable(stored);
  const at = isRecord(stored) ? stored.at : null;
  known = { token: tokenOf(session), at: isTime(at) ? at : 0 };
  return { session, hasExpired: isRecord(stored) && stored.hasExpired === true };
}

/** Resolves to whether the device kept the record, or the newer one that took its place meanwhile. */
export function saveSession({ session, hasExpired }: StoredSession): Promise<boolean> {
  pending = { session: storable(session), hasExpired };
  writing ??= writePending();
  return writing;
}

/** The time since when the device has held this token; null if it holds another one. */
export function loadedSessionStamp(token: string): number | null {
  return token === known.token && known.at > 0 ? known.at : null;
}

async function writePending(): Promise<boolean> {
  let landed = false;
  while (pending) {
    const { session, hasExpired } = pending;
    pending = null;
    const at = Date.now();
    landed = await setKv(
      SESSION_KEY,
      JSON.stringify({ ...session, at, ...(hasExpired && { hasExpired }) }),
    );
    if (landed) known = { token: tokenOf(session), at };
  }
  // Cleared in the same step as the last check for a pending record, so that none is missed in between.
  writing = null;
  return landed;
}

/** A phone's secure store fails now and then; at the start of the app that would sign the user out on screen. */
async function readPatiently(): Promise<KvRead> {
  const read = await readKv(SESSION_KEY);
  if (!read.failed) return read;
  await new Promise((resolve) => setTimeout(resolve, SECOND_LOOK_MS));
  return readKv(SESSION_KEY);
}

/** The same rules before writing and after reading: tokens that no backend gave make a guest. */
function storable(value: unknown): Session {
  if (!isRecord(value) || value.kind !== 'signed-in') return createGuestSession();
  const { token, userId } = value;
  if (typeof token !== 'string' || typeof userId !== 'string') return createGuestSession();
  const trimmed = token.trim();
  if (trimmed.length < SHORTEST_TOKEN || trimmed.startsWith(STAND_IN_TOKEN)) {
    return createGuestSession();
  }
  return createSignedInSession(token, userId, value);
}

function tokenOf(session: Session): string | null {
  return session.kind === 'signed-in' ? session.token : null;
}

function isTime(value: unknown): value is number {
  return typeof value === 'number' && Number.isFinite(value) && value > 0;
}
