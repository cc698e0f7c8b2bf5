import { numberOf, textOf } from '@/kernel/net/fields';
import { createCell } from '@/kernel/signals/cell';
import { msSince } from '@/kernel/signals/elapsed';
import { GUEST_BUCKET, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

export interface UnansweredDeletion {
  account: WorkspaceBucket;
  /** What its user calls it. */
  name: string;
  at: number;
}

/** A server that still knows the account so long after the request has not deleted it. */
const LONGEST_DELETION_MS = 600_000;

const OF_GUEST = { bucket: GUEST_BUCKET, tellUser: false };

/**
 * The accounts whose deletion was asked for, from before the request until it is known what came of it: the answer may
 * get lost, and the app may end before it. They lie with what a guest has: nobody else is asked about them.
 */
export const unansweredDeletions = createKeptRecord<readonly UnansweredDeletion[]>({
  prefix: 'orvanta.account.deletion',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.flatMap(readDeletion) : null),
});

/** Whether a deletion runs here. One at a time, whatever screen has begun it. */
export const deletionRuns = createCell(false);

/** Resolves to whether an earlier request for that account has had no answer either. */
export async function noteDeletionAsked(account: WorkspaceBucket, name: string): Promise<boolean> {
  const asked = { account, name, at: Date.now() };
  let isRepeated = false;
  await unansweredDeletions.change((all) => {
    isRepeated = all.some((earlier) => earlier.account === account && earlier.at !== asked.at);
    return [...all.filter((earlier) => earlier.account !== account), asked];
  }, OF_GUEST);
  return isRepeated;
}

/** It is known what came of it, or nobody is to be asked about it any more. */
export function settleDeletion(account: WorkspaceBucket): Promise<void> {
  return drop((deletion) => deletion.account === account);
}

/** The server has just told something of the account. */
export function noteAccountStands(account: WorkspaceBucket): Promise<void> {
  return drop(({ at, ...of }) => of.account === account && msSince(at) > LONGEST_DELETION_MS);
}

async function drop(isOver: (deletion: UnansweredDeletion) => boolean): Promise<void> {
  await unansweredDeletions.change(
    (all) => (all.some(isOver) ? all.filter((deletion) => !isOver(deletion)) : null),
    OF_GUEST,
  );
}

function readDeletion(stored: unknown): UnansweredDeletion[] {
  const account = textOf(stored, 'account');
  const name = textOf(stored, 'name');
  const at = numberOf(stored, 'at');
  return account && name && at !== null ? [{ account, name, at }] : [];
}
