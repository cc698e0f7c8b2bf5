import { msSince } from '@/kernel/signals/elapsed';
import { createOnce } from '@/kernel/signals/single-flight';
import type { Session } from './session-record';
import { readSession, subscribeAccountChange } from './session-store';

const KEPT_MS = 300_000;

interface Held {
  action: () => void;
  heldAt: number;
}

const held = new Map<string, Held>();

/** Runs the action now, or once the user has signed in. A later one under the same key takes its place. */
export function resumeAfterSignIn(key: string, action: () => void): void {
  const name = key.trim();
  if (!name) return;
  if (readSession().kind === 'signed-in') {
    action();
    return;
  }
  watchAccount();
  dropExpired();
  held.set(name, { action, heldAt: Date.now() });
}

export function cancelResumeAfterSignIn(key: string): void {
  held.delete(key.trim());
}

/** The user gave the sign-in up. */
export function abandonResumeAfterSignIn(): void {
  held.clear();
}

const watchAccount = createOnce(() => subscribeAccountChange(resume));

function resume(session: Session): void {
  dropExpired();
  const actions = session.kind === 'signed-in' ? [...held.values()] : [];
  held.clear();
  // In tasks of their own: they run once everybody has heard of the new account, and a failing one doesn't stop the
  // next.
  for (const { action } of actions) setTimeout(action, 0);
}

function dropExpired(): void {
  for (const [key, { heldAt }] of held) {
    if (msSince(heldAt) >= KEPT_MS) held.delete(key);
  }
}
