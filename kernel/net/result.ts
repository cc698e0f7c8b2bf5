import type { HttpTransport } from './http-result';

/** What a call to a server resolves to. It never throws. */
export type Result<T, F = Failure> = { ok: true; value: T } | { ok: false; failure: F };

/**
 * - offline: no answer came
 * - cancelled: the caller gave up
 * - signed-out: nobody is signed in, or no longer
 * - refused: the server said no
 * - unreadable: the answer is not what was asked for
 */
export type FailureReason = 'offline' | 'cancelled' | 'signed-out' | 'refused' | 'unreadable';

export interface Failure {
  reason: FailureReason;
  /** Of the answer; 0 when none came. */
  status: number;
  /** What the server said, unchecked; "http" when it gave no reason, "network" when it was not reached. */
  error: string;
  /** Why no answer came. */
  transport?: HttpTransport;
}

/** Whether the same question may do better later. 0 stands for no answer at all. */
export function isRetryableStatus(status: number): boolean {
  return status === 0 || status === 408 || status === 429 || status >= 500;
}

/** For callers who need no reason: `ask(…).then(valueOr(null))`. */
export function valueOr<Fallback>(fallback: Fallback) {
  return <T>(result: Result<T, unknown>): T | Fallback => (result.ok ? result.value : fallback);
}
