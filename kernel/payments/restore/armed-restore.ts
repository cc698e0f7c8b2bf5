import { sessionToken } from '@/kernel/session/session-store';
import { msSince } from '@/kernel/signals/elapsed';

interface ArmedRestore {
  /** The screen that asked for it. */
  place: string;
  at: number;
  /** The token of the session that the gateway has refused. */
  token: string | null;
}

const HOLDS_MS = 300_000;

let armed: ArmedRestore | null = null;

/** The gateway wants a fresh sign-in: the place goes on with the restore once that has happened. */
export function armRestoreForSignIn(place: string): void {
  armed = { place, at: Date.now(), token: sessionToken() };
}

/** Whether a restore waits there for whoever has just signed in. It is then theirs to run. */
export function takeArmedRestore(place: string): boolean {
  const token = sessionToken();
  // The same session would only be refused again, over and over.
  if (!token || armed?.place !== place || armed.token === token) return false;
  const { at } = armed;
  armed = null;
  return msSince(at) <= HOLDS_MS;
}
