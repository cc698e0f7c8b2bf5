import { createBroadcast } from './broadcast';

/** A phone has no source for this signal yet: requests find out for themselves, and nothing emits. */
const returns = createBroadcast();

export function deviceIsOffline(): boolean {
  return false;
}

export const subscribeOnlineReturn = returns.subscribe;
