import { createBroadcast } from '@/kernel/signals/broadcast';

/** What a local write kept: a preference, a mark such as a like, or a record such as a note. */
export type KeepKind = 'pref' | 'mark' | 'entry';

const misses = createBroadcast<KeepKind>();
/** Set once the user knows that writes fail, so that a streak of failures is told once. */
let told = false;

/** Every store passes the result of the user's own writes here; the first failure of a streak is told. */
export function reportKeep(landed: boolean, kind: KeepKind): void {
  if (claimKeepEcho(landed)) misses.emit(kind);
}

/** For a caller with a notice of its own: true when it should show it. */
export function claimKeepEcho(landed: boolean): boolean {
  const first = !landed && !told;
  told = !landed;
  return first;
}

export function releaseKeepEcho(): void {
  told = false;
}

export function spendKeepEcho(): void {
  told = true;
}

export const subscribeKeepMiss = misses.subscribe;
