import type { Result } from './result';

/**
 * What became of something that costs money.
 * - refused: nothing was charged, and it may be tried again at once
 * - unknown: the answer got lost, and the server may have charged for it. Who tries again without looking pays twice
 */
export type Paid = 'done' | 'refused' | 'unknown';

const REQUEST_TIMEOUT = 408;

export function paidOf(result: Result<unknown>): Paid {
  if (result.ok) return 'done';
  const { reason, status } = result.failure;
  if (reason === 'signed-out') return 'refused';
  // A server that broke, or a gateway that gave up waiting, may have charged before.
  return reason === 'refused' && status < 500 && status !== REQUEST_TIMEOUT ? 'refused' : 'unknown';
}

/** Never sent, as the sign-in was over; or turned away by who asked, or how often, before anybody looked at it. */
const UNREAD_STATUSES = [0, 401, 429];

/**
 * Whether the server has looked at the request, and said no. An earlier one, whose answer got lost, may have been carried
 * out: who is turned away unread hears nothing of that.
 */
export function isTurnedDown(result: Result<unknown>): boolean {
  return (
    !result.ok && paidOf(result) === 'refused' && !UNREAD_STATUSES.includes(result.failure.status)
  );
}
