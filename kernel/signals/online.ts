/*
 * Follows the device's connection from the first question or subscription on, and signals when it
 * comes back.
 */
import { followConnection } from '@/kernel/platform/connection';
import { createBroadcast, type Listener } from './broadcast';
import { createOnce } from './single-flight';

const returns = createBroadcast();
let offline = false;

const follow = createOnce(() =>
  followConnection((connected) => {
    // Worked out before the flag is overwritten; listeners then already find the device online.
    const isBack = offline && connected;
    offline = !connected;
    if (isBack) returns.emit();
  }),
);

/** True only when the device is sure that it is offline. */
export function deviceIsOffline(): boolean {
  follow();
  return offline;
}

export function subscribeOnlineReturn(listener: Listener<void>): () => void {
  follow();
  return returns.subscribe(listener);
}
