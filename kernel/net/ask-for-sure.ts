import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { askAsUser, type Call, type Reader } from './ask';
import { paidOf } from './paid';
import type { Result } from './result';

/**
 * Asks, and once more when `isLost` says of the first answer that the server may have acted all the same, unless
 * somebody else is signed in by then. `gone` is the status by which the second request learns that the first one did
 * it, and the answer for that. Call it once it is known who the user is.
 */
export async function askOnceMore<T>(
  ask: () => Promise<Result<T>>,
  isLost: (first: Result<T>) => boolean,
  gone?: { status: number; value: T },
): Promise<Result<T>> {
  const userId = sessionUserId();
  const first = await ask();
  if (!isLost(first) || sessionUserId() !== userId) return first;
  const second = await ask();
  const isGone = gone && !second.ok && second.failure.status === gone.status;
  return isGone ? { ok: true, value: gone.value } : second;
}

/**
 * For a write that comes to the same however often it is sent, because it has a key or takes something away. Its answer
 * may get lost after the server has acted, and nobody is to read "failed" then: so it is sent once more. `ifGone` is the
 * answer when the second request finds nothing to act on any more.
 */
export async function askForSure<T>(call: Call, read: Reader<T>, ifGone?: T): Promise<Result<T>> {
  await isSignedInSettled();
  const gone = ifGone === undefined ? undefined : { status: 404, value: ifGone };
  return askOnceMore(() => askAsUser(call, read), isLost, gone);
}

/** Whether no answer came of which one could tell what the server did. */
export function isLost(answer: Result<unknown>): boolean {
  return paidOf(answer) === 'unknown' && !answer.ok && answer.failure.reason !== 'unreadable';
}
