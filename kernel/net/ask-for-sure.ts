import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { askAsUser, type Call, type Reader } from './ask';
import { paidOf } from './paid';
import type { Result } from './result';

/**
 * For a write that comes to the same however often it is sent, because it has a key or takes something away. Its answer
 * may get lost after the server has acted, and nobody is to read "failed" then: so it is sent once more, unless somebody
 * else is signed in by that time. `ifGone` is the answer when the second request finds nothing to act on any more.
 */
export async function askForSure<T>(call: Call, read: Reader<T>, ifGone?: T): Promise<Result<T>> {
  await isSignedInSettled();
  const userId = sessionUserId();
  const first = await askAsUser(call, read);
  if (!isLost(first) || sessionUserId() !== userId) return first;
  const second = await askAsUser(call, read);
  const isGone = !second.ok && second.failure.status === 404;
  return isGone && ifGone !== undefined ? { ok: true, value: ifGone } : second;
}

function isLost(answer: Result<unknown>): boolean {
  return paidOf(answer) === 'unknown' && !answer.ok && answer.failure.reason !== 'unreadable';
}
