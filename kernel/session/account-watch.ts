import { createBroadcast } from '@/kernel/signals/broadcast';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { bindOtherTabs } from '@/kernel/storage/other-tabs';
import { SESSION_KEY } from '@/kernel/storage/secure-keys';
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
  await loadSession();
  const after = sessionUserId();
  if (after === before) return;
  if (after === null) changes.emit('signed-out');
  else changes.emit(before === null ? 'signed-in' : 'switched');
}
