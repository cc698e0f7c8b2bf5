/*
 * Checks which sentence people see for a failed attempt, given the status, the server's words,
 * what was being tried and how long it took. The table compares each case with a key of the real
 * English texts, so a change of wording breaks nothing while a wrong choice does. Two further
 * tests cover the server's own sentences and the recognition of a refused code.
 */
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import type { AuthFailure } from './auth-failure';
import { type AuthFailureContext, authFailureLine, isOtpRejection } from './auth-failure-text';
import type { AuthCopy } from './auth-rules';

const texts = AUTH_TEXTS.english;

// The first rows mark the border of a silent time-out: 11,999 ms is still a network failure,
// 12,000 ms a time-out. A cancelled attempt stays a network failure even after 20 seconds, because
// its cause is known.
test.each<[Partial<AuthFailure>, AuthFailureContext, number, keyof AuthCopy]>([
  [{ status: 0, transport: 'timeout' }, 'credentials', 0, 'failedTimeout'],
  [{ status: 0, transport: 'cancelled' }, 'credentials', 20_000, 'failedNetwork'],
  [{ status: 0 }, 'channel', 11_999, 'failedNetwork'],
  [{ status: 0 }, 'channel', 12_000, 'failedTimeout'],
  [{ status: 401 }, 'credentials', 0, 'failedCredentials'],
  [{ status: 403, reason: 'Invalid token' }, 'credentials', 0, 'failedSendUnconfigured'],
  [{ status: 409 }, 'credentials', 0, 'failedTaken'],
  [{ status: 409 }, 'channel', 0, 'failedChannelTaken'],
  [{ status: 422, reason: 'Bad OTP' }, 'credentials', 0, 'failedOtp'],
  [{ status: 422, reason: 'Bad OTP' }, 'channel', 0, 'failedChannelIncomplete'],
  [{ status: 422, reason: 'Use a lasting mailbox' }, 'credentials', 0, 'failedMailbox'],
  [{ status: 429, reason: 'Too many codes' }, 'send-code', 0, 'failedOtpRate'],
  [{ status: 429 }, 'credentials', 0, 'failedTooMany'],
  [{ status: 503, reason: 'Mail is not configured' }, 'send-code', 0, 'failedSendUnconfigured'],
  [{ status: 503 }, 'send-code', 0, 'failedSend'],
  [{ status: 418, reason: 'Upstream gateway' }, 'credentials', 0, 'failedGeneric'],
  [{ status: 500, reason: 'The disk is full' }, 'credentials', 0, 'failedGeneric'],
  [{ status: 200 }, 'credentials', 0, 'failedGeneric'],
])('%j in "%s" after %i ms', (failure, context, elapsedMs, key) => {
  // Rows name only what matters to them; status 0 and no reason fill the gaps.
  const whole = { status: 0, reason: null, ...failure };
  expect(authFailureLine(whole, texts, context, elapsedMs)).toBe(texts[key]);
});

test('a sentence of the server shows only where the app has none of its own', () => {
  // 418 has no case of its own and lies below 500, so the reason is shown as it came.
  const failure = { status: 418, reason: 'The kettle is on.' };
  expect(authFailureLine(failure, texts, 'credentials', 0)).toBe('The kettle is on.');
});

// Words alone are not enough: the same sentence counts with 400 but not with 409. A status without
// words does not count either.
test.each([
  [400, 'Verification code expired', true],
  [422, '验证码错误', true],
  [409, 'Verification code expired', false],
  [422, null, false],
])('%i with "%s" refuses the code: %s', (status, reason, expected) => {
  expect(isOtpRejection({ status, reason })).toBe(expected);
});
