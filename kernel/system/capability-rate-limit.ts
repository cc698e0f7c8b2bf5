import { msSince } from '@/kernel/signals/elapsed';

const WINDOW_MS = 60_000;
const REQUESTS_PER_WINDOW = 120;

/** When each app's requests were let through. Pages without an app share the empty id. */
const windows = new Map<string, number[]>();

/**
 * Returns whether the request may go through. Refused requests are not counted, so a page that keeps asking is served
 * again after a while.
 */
export function checkAppRateLimit(appId = ''): boolean {
  const recent = (windows.get(appId) ?? []).filter((time) => msSince(time) < WINDOW_MS);
  windows.set(appId, recent);
  if (recent.length >= REQUESTS_PER_WINDOW) return false;
  recent.push(Date.now());
  return true;
}

export function forgetRateWindow(appId: string): void {
  windows.delete(appId);
}
