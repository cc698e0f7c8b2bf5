import { msSince } from '@/kernel/signals/elapsed';

const WINDOW_MS = 60_000;

/** All that an app's page asks for. */
export const requestLimit = createRateLimit(120);

/**
 * What lies over the page or leads out of it, counted anew from each touch of the page. One that went on by itself would
 * never let its user leave.
 */
export const interruptionLimit = createRateLimit(8);

/** How often a minute something may be done for an app. */
function createRateLimit(most: number) {
  /** When it was last done. Pages without an app share the empty id. */
  const windows = new Map<string, number[]>();
  return {
    /**
     * Returns whether it may be done now. What is refused is not counted, so a page that keeps asking is served again
     * after a while.
     */
    check(appId = ''): boolean {
      const recent = (windows.get(appId) ?? []).filter((time) => msSince(time) < WINDOW_MS);
      windows.set(appId, recent);
      if (recent.length >= most) return false;
      recent.push(Date.now());
      return true;
    },
    forget(appId = ''): void {
      windows.delete(appId);
    },
  };
}
