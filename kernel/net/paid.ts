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
