import type { GhostErrorCode } from '@/kernel/ghost/run/run-types';

const CODES: ReadonlySet<unknown> = new Set<GhostErrorCode>([
  'E_NO_RECEIVER',
  'E_SCRIPT_INVALID',
  'E_VERSION_MISMATCH',
  'E_TARGET_NOT_FOUND',
  'E_EXPECT_TIMEOUT',
  'E_WIRE_TIMEOUT',
  'E_YIELDED',
  'E_CONFIRM_DECLINED',
  'E_ABORTED',
  'E_CONFIRM_UNAVAILABLE',
  'E_STALE_REF',
  'E_CAP_UNSUPPORTED',
]);

/** A showcase tries another pass after these instead of failing. */
export const SHOWCASE_SILENT_RETRY: ReadonlySet<GhostErrorCode> = new Set([
  'E_TARGET_NOT_FOUND',
  'E_EXPECT_TIMEOUT',
  'E_WIRE_TIMEOUT',
]);

/** What the ghost's operations fail with. */
export class GhostError extends Error {
  override readonly name = 'GhostError';
  readonly code: GhostErrorCode;
  readonly detail?: object;

  constructor(code: GhostErrorCode, message?: string, detail?: object) {
    super(message || code);
    this.code = code;
    this.detail = detail;
  }
}

export function isGhostError(value: unknown): value is GhostError {
  return value instanceof GhostError;
}

/** Pages report codes too, and not always one of ours. */
export function isGhostErrorCode(value: unknown): value is GhostErrorCode {
  return CODES.has(value);
}
