import { createBroadcast } from '@/kernel/signals/broadcast';

/** A page taken back from a browser's cache. An app on a phone never is, and nothing emits. */
const revivals = createBroadcast();

export const subscribePageRevive = revivals.subscribe;
