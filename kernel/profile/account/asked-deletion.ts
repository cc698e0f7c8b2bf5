import { flagOf, numberOf } from '@/kernel/net/fields';
import type { Session } from '@/kernel/session/session-record';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { createCell } from '@/kernel/signals/cell';
import { msSince } from '@/kernel/signals/elapsed';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

interface AskedDeletion {
  at: number;
  /** The account is gone, and what it has left here is being cleared. */
  isGone: boolean;
}

/** A server that still knows the account so long after the request has not deleted it. */
const LONGEST_DELETION_MS = 600_000;

/**
 * Stands on the device from before the request until it is known what came of it: the answer may get lost, and the app
 * may end before it. No call tells whether an account exists. That the server ends a sign-in which was good at the
 * request does, whatever call it refuses.
 */
export const askedDeletion = createKeptRecord<AskedDeletion | null>({
  prefix: 'orvanta.account.deletion',
  empty: null,
  parse(stored) {
    const at = numberOf(stored, 'at');
    return at === null ? null : { at, isGone: flagOf(stored, 'isGone') };
  },
  echo: false,
});

/** Whether a deletion runs here. One at a time, whatever screen has begun it. */
export const deletionRuns = createCell(false);

/**
 * For listeners to a change of account: whether the server has ended the session before. One that can't be renewed ends
 * by the clock, which says nothing of its account.
 */
export function isRefusedByServer(before: Session): boolean {
  return before.kind === 'signed-in' && Boolean(before.refreshToken) && sessionEndingFromExpiry();
}

/** The server has just told something of the account. */
export async function noteAccountStands(): Promise<void> {
  const bucket = workspaceCacheBucket();
  const asked = await askedDeletion.load();
  if (asked && msSince(asked.at) > LONGEST_DELETION_MS) await askedDeletion.clearIn(bucket);
}
