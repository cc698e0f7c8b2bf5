import { callSafely } from '@/kernel/signals/broadcast';
import { createOnce } from '@/kernel/signals/single-flight';
import { loadSession, readSession, sessionToken, sessionUserId } from './session-store';

/** How long a start waits for the stored session before it goes on without it. */
const LONGEST_WAIT_MS = 1_200;

let settled = false;
const waiters = new Set<() => void>();

/** Reads the stored session, once in the life of the app. Never fails. */
export const restoreSession = createOnce(() => loadSession().catch(readSession));

export function isSessionSettled(): boolean {
  return settled;
}

export function isSignedIn(): boolean {
  return Boolean(sessionToken() && sessionUserId());
}

/** Calls back once it is known who the user is. Returns the function that withdraws the callback. */
export function whenSessionSettled(callback: () => void): () => void {
  if (settled) {
    callback();
    return () => undefined;
  }
  const waiter = () => callback();
  waiters.add(waiter);
  startWait();
  return () => {
    waiters.delete(waiter);
  };
}

export function isSignedInSettled(): Promise<boolean> {
  return new Promise((resolve) => whenSessionSettled(() => resolve(isSignedIn())));
}

const startWait = createOnce(() => {
  const timer = setTimeout(settle, LONGEST_WAIT_MS);
  void restoreSession().then(() => {
    clearTimeout(timer);
    settle();
  });
});

function settle(): void {
  if (settled) return;
  settled = true;
  const callbacks = [...waiters];
  waiters.clear();
  for (const callback of callbacks) callSafely(callback, undefined);
}
