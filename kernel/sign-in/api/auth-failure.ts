import type { HttpTransport } from '@/kernel/net/http-result';
import type { Failure, Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { AUTH_LIMITS } from './auth-rules';

export interface AuthFailure {
  /** 0 when no answer came, 422 also for what was refused before it was sent. */
  status: number;
  /** What the server said, when people can read it. */
  reason: string | null;
  /** Only when no answer came, and only when it is known why. */
  transport?: HttpTransport;
}

export type AuthResult<T> = Result<T, AuthFailure>;

const CODE_NAME = /^[A-Z][A-Z0-9._]*$/;
const LEAK = /traceback|exception|<[^>]+>|https?:\/\/|\bbearer\b/i;
/** The client's own words for "no reason given". */
const PLACEHOLDERS = ['http', 'network'];

/** What is refused before it is sent. */
export const INVALID_INPUT = { ok: false, failure: { status: 422, reason: null } } as const;

export function toAuthResult<T>(result: Result<T>): AuthResult<T> {
  if (result.ok) return result;
  const { status, error, transport } = result.failure;
  // Where the status says yes, the words behind it explain nothing.
  const reason = status >= 200 && status < 300 ? null : readReason(error);
  return { ok: false, failure: { status, reason, transport } };
}

function readReason(error: Failure['error']): string | null {
  const reason = asText(error, { max: AUTH_LIMITS.reason });
  if (reason === null || PLACEHOLDERS.includes(reason.toLowerCase())) return null;
  return CODE_NAME.test(reason) || LEAK.test(reason) ? null : reason;
}
