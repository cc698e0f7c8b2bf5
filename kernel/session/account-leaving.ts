import { createBroadcast } from '@/kernel/signals/broadcast';

const leavings = createBroadcast();

/**
 * Hears that the user signs out, while the session and its workspace are still theirs. A store that holds
 * something of an account subscribes when it first does, and drops it then.
 */
export function subscribeAccountLeaving(drop: () => void): () => void {
  return leavings.subscribe(drop);
}

/** For the sign-out alone. */
export function announceAccountLeaving(): void {
  leavings.emit();
}
