import type { HttpFailure, HttpTransport } from '@/kernel/net/http-result';
import { AUTH_LIMITS } from './auth-rules';

export interface AuthFailure {
  /** 0 when no answer came, 422 also for what was refused before it was sent. */
  status: number;
  /** What the server said, when people can read it. */
  reason: string | null;
  /** Only when no answer came, and only when it is known why. */
  transport?: HttpTransport;
}

export type AuthResult<T> = { ok: true; value: T } | { ok: false; failure: AuthFailure };

const CODE_NAME = /^[A-Z][A-Z0-9._]*$/;
const LEAK = /traceback|exception|<[^>]+>|https?:\/\/|\bbearer\b/i;
/** The client's own words for "no reason given". */
const PLACEHOLDERS = ['http', 'network'];

export function failed(status: number): { ok: false; failure: AuthFailure } {
  return { ok: false, failure: { status, reason: null } };
}

export function failureOf({ status, error, transport }: HttpFailure): AuthFailure {
  const reason = readReason(error);
  return status === 0 && transport ? { status, reason, transport } : { status, reason };
}

function readReason(error: string): string | null {
  const reason = error.trim();
  const isReadable =
    reason.length > 0 &&
    reason.length <= AUTH_LIMITS.reason &&
    !PLACEHOLDERS.includes(reason.toLowerCase()) &&
    !CODE_NAME.test(reason) &&
    !LEAK.test(reason);
  return isReadable ? reason : null;
}
