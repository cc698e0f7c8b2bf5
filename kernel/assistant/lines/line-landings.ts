import { isSignedIn } from '@/kernel/session/session-settle';
import { createBroadcast } from '@/kernel/signals/broadcast';

/**
 * Whether a line has reached the workspace: "device" after a post that failed and is tried again, "oversize" for one
 * that is too large to be ever posted.
 */
export type LineLanding = 'kept' | 'pending' | 'device' | 'oversize';

const MOST_IDS = 200;
const FIRST_WAIT_MS = 1000;
const LONGEST_WAIT_MS = 30_000;

const stranded = new Map<string, { tries: number; nextAt: number }>();
const oversize = new Set<string>();
const landings = createBroadcast();

export const subscribeAssistantLineLandings = landings.subscribe;

/** Whether the line was made on this device and still has to be sent to the workspace. */
export function isLocalAssistantLineId(id: string): boolean {
  return id.startsWith('u-') || id.startsWith('a-');
}

export function assistantLineLanding(id: string): LineLanding {
  if (!isLocalAssistantLineId(id) || !isSignedIn()) return 'kept';
  if (oversize.has(id)) return 'oversize';
  return stranded.has(id) ? 'device' : 'pending';
}

/** To be called each time that sending the line has failed. */
export function markAssistantLineStranded(id: string): void {
  const tries = (stranded.get(id)?.tries ?? 0) + 1;
  const wait = Math.min(FIRST_WAIT_MS * 2 ** (tries - 1), LONGEST_WAIT_MS);
  if (tries === 1) makeRoom(stranded);
  stranded.set(id, { tries, nextAt: Date.now() + wait });
  const wasOversize = oversize.delete(id);
  if (tries === 1 || wasOversize) landings.emit();
}

/** Makes the lines that are due now wait for another period, because the workspace can't be reached. */
export function postponeAssistantLines(): void {
  for (const id of [...stranded.keys()]) {
    if (assistantLineRetryDue(id)) markAssistantLineStranded(id);
  }
}

export function markAssistantLineOversize(id: string): void {
  if (oversize.has(id)) return;
  makeRoom(oversize);
  oversize.add(id);
  stranded.delete(id);
  landings.emit();
}

/** To be called when the line has arrived in the workspace. */
export function clearAssistantLineStranded(id: string): void {
  if (stranded.delete(id) || oversize.delete(id)) landings.emit();
}

/** Forgets lines that no longer exist, so that nothing waits to send them. */
export function forgetStrandedBut(ids: ReadonlySet<string>): void {
  const gone = [...stranded.keys()].filter((id) => !ids.has(id));
  for (const id of gone) stranded.delete(id);
  if (gone.length > 0) landings.emit();
}

export function resetAssistantLineLandings(): void {
  if (stranded.size + oversize.size === 0) return;
  stranded.clear();
  oversize.clear();
  landings.emit();
}

export function assistantLineRetryDue(id: string, now = Date.now()): boolean {
  return !oversize.has(id) && waitUntil(stranded.get(id)?.nextAt ?? now, now) === 0;
}

/** Whether the line was sent without success, and waits for another try. */
export function isAssistantLineStranded(id: string): boolean {
  return stranded.has(id);
}

/** In milliseconds; null when no line waits for another try. */
export function assistantLineNextRetryIn(now = Date.now()): number | null {
  if (stranded.size === 0) return null;
  return Math.min(...[...stranded.values()].map(({ nextAt }) => waitUntil(nextAt, now)));
}

/** The remaining wait. If it is longer than any wait can be, the clock was set back, and the line is due now. */
function waitUntil(time: number, now: number): number {
  const wait = time - now;
  return wait > LONGEST_WAIT_MS ? 0 : Math.max(0, wait);
}

/** The oldest one goes. */
function makeRoom(ids: Map<string, unknown> | Set<string>): void {
  const [oldest] = ids.keys();
  if (ids.size >= MOST_IDS && oldest !== undefined) ids.delete(oldest);
}
