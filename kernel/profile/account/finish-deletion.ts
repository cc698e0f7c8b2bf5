import { userIdOf } from '@/kernel/session/session-record';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { createOnce } from '@/kernel/signals/single-flight';
import { listKv } from '@/kernel/storage/kv-store';
import { createLateCode } from '@/kernel/surfaces/screens/late-code';
import { bucketOfUser, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import { recordKey } from '@/kernel/workspace/stored-records';
import { askedDeletion, deletionRuns, isRefusedByServer } from './asked-deletion';

const LEAVE = createLateCode(async () => (await import('./leave-nothing')).leaveNothing);

let finishing: Promise<boolean> = Promise.resolve(false);

/**
 * Follows the sign-ins that the server ends. Where the deletion of the account was asked for, and no answer came, that
 * is the answer.
 */
export const bindAskedDeletion = createOnce(() => {
  subscribeAccountChange((_session, before) => {
    const userId = userIdOf(before);
    if (!userId || !isRefusedByServer(before)) finishing = Promise.resolve(false);
    // The deletion that runs here tells by itself what came of it.
    else if (deletionRuns.get()) finishing = Promise.resolve(true);
    else finishing = finishDeletion(bucketOfUser(userId), true).catch(() => false);
  });
  // It goes through all that the device keeps, and the first screen comes first.
  runWhenIdle(() => void finishLeft().catch(() => undefined));
});

/** Of the session that has just ended: whether its user reads that the account is deleted. */
export function hasEndedWithAccount(): Promise<boolean> {
  return finishing;
}

/** The app may have ended before all was cleared. */
async function finishLeft(): Promise<void> {
  const start = recordKey('orvanta.account.deletion', '');
  const left = (await listKv()).filter((key) => key.startsWith(start));
  for (const key of left) await finishDeletion(key.slice(start.length), false);
}

/** Resolves to whether the account is gone. */
async function finishDeletion(bucket: WorkspaceBucket, isRefused: boolean): Promise<boolean> {
  let isGone = false;
  await askedDeletion.change(
    (asked) => {
      isGone = asked !== null && (asked.isGone || isRefused);
      return asked && isGone ? { ...asked, isGone } : null;
    },
    { bucket, tellUser: false },
  );
  if (isGone) await (await LEAVE.load())(bucket);
  return isGone;
}
