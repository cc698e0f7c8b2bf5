import type { AuthFailure } from './auth-failure';
import type { AuthCopy } from './auth-rules';

/** What was being tried: "channel" is a sign-in with Google or Microsoft. */
export type AuthFailureContext = 'credentials' | 'channel' | 'send-code';

/** From here on a silence was a time-out, even if nobody said so. */
const SLOW_MS = 12_000;

const CODE_REFUSED = /verification code|otp|验证码/i;
const MAILBOX_REFUSED = /lasting mailbox|常用邮箱/i;
const MAIL_HELD = /email sending|cloudflare|token/i;
const CODE_RATE = /verification|code|email|otp|验证码|邮件/i;
const MAIL_UNSET = /not configured|unconfigured|尚未配置/i;
const SERVER_TALK = /vokt|upstream|gateway|timeout|proxy/i;

export function authFailureMessage(
  { status, reason, transport }: AuthFailure,
  copy: AuthCopy,
  context: AuthFailureContext = 'credentials',
): string {
  const says = (pattern: RegExp) => reason !== null && pattern.test(reason);
  switch (status) {
    case 0:
      return transport === 'timeout' ? copy.failedTimeout : copy.failedNetwork;
    case 400:
      return copy.failedInvalid;
    case 401:
      return copy.failedCredentials;
    case 403:
      return says(MAIL_HELD) ? copy.failedSendUnconfigured : copy.failedCredentials;
    case 409:
      return context === 'channel' ? copy.failedChannelTaken : copy.failedTaken;
    case 422:
      if (context === 'channel') return copy.failedChannelIncomplete;
      if (says(CODE_REFUSED)) return copy.failedOtp;
      return says(MAILBOX_REFUSED) ? copy.failedMailbox : copy.failedInvalid;
    case 429:
      return says(CODE_RATE) ? copy.failedOtpRate : copy.failedTooMany;
    case 503:
      if (says(MAIL_UNSET)) return copy.failedSendUnconfigured;
      return context === 'send-code' ? copy.failedSend : copy.failedGeneric;
    default:
      // What a server says of its own failure is meant for its makers.
      return reason && status < 500 && !says(SERVER_TALK) ? reason : copy.failedGeneric;
  }
}

/** The same, but tells a time-out by how long the attempt took where nothing else does. */
export function authFailureLine(
  failure: AuthFailure,
  copy: AuthCopy,
  context: AuthFailureContext,
  elapsedMs: number,
): string {
  const isUnexplained = failure.status === 0 && !failure.transport;
  return isUnexplained && elapsedMs >= SLOW_MS
    ? copy.failedTimeout
    : authFailureMessage(failure, copy, context);
}

/** The server refused the verification code itself. */
export function isOtpRejection({ status, reason }: AuthFailure): boolean {
  return (status === 400 || status === 422) && reason !== null && CODE_REFUSED.test(reason);
}
