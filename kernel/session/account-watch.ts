import { createBroadcast } from '@/kernel/signals/broadcast';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { bindOtherTabs } from '@/kernel/storage/other-tabs';
import { SESSION_KEY } from '@/kernel/storage/secure-keys';
import { subscribeSessionExpiry } from './session-renewal';
import { loadSession, sessionUserId } from './session-store';

/** A change of account made by another writer of the stored session. */
export type CrossTabAccount = 'signed-in' | 'signed-out' | 'switched';

const changes = createBroadcast<CrossTabAccount>();
let unwatch: (() => void) | null = null;

export const subscribeCrossTabAccount = changes.subscribe;

export function bindCrossTabSession(): void {
  bindOtherTabs();
  unwatch ??= subscribeKvChange([SESSION_KEY], () => {
    followStoredSession().catch(() => undefined);
  });
}

/** For hosts that end before the app does. @public */
export function unbindCrossTabSession(): void {
  unwatch?.();
  unwatch = null;
}

async function followStoredSession(): Promise<void> {
  const before = sessionUserId();
  let hasExpired = false;
  const unsubscribe = subscribeSessionExpiry(() => {
    hasExpired = true;
  });
  await loadSession().finally(unsubscribe);
  const after = sessionUserId();
  // Who hears of an expired session needs no other word for it.
  if (after === before || (after === null && hasExpired)) return;
  if (after === null) changes.emit('signed-out');
  else changes.emit(before === null ? 'signed-in' : 'switched');
}
