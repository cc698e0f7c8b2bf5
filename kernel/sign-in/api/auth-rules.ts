/*
 * Sets what the sign-in form may send: limits of length, the shape of an address and a code, and
 * the minimum for new passwords. The checks look at trimmed text, except for passwords, where
 * blanks count. They only answer yes or no, so a caller must trim before sending; toCredentialBody
 * does both in one step.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AUTH_TEXTS } from '@/kernel/i18n/english/auth';

export type AuthCopy = TextsOf<typeof AUTH_TEXTS>;

/** In characters. */
export const AUTH_LIMITS = {
  username: 128,
  password: 256,
  email: 320,
  displayName: 128,
  token: 8192,
  reason: 160,
} as const;

export const MIN_PASSWORD_LENGTH = 6;

const EMAIL_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
/**
 * Without further flags \d matches only the ASCII digits 0 to 9, so full-width digits are refused.
 */
const OTP_PATTERN = /^\d{6}$/;

export interface CredentialBody {
  username: string;
  /** As typed: blanks belong to it. */
  password: string;
}

export function isSubmittableUsername(text: string): boolean {
  return fits(text.trim(), AUTH_LIMITS.username);
}

export function isSubmittableEmail(text: string): boolean {
  const email = text.trim();
  return fits(email, AUTH_LIMITS.email) && EMAIL_PATTERN.test(email);
}

/** The minimum is for new passwords; an old one may be shorter. */
export function isSubmittablePassword(text: string, withMinimum = false): boolean {
  return fits(text, AUTH_LIMITS.password) && (!withMinimum || text.length >= MIN_PASSWORD_LENGTH);
}

export function isSubmittableOtp(text: string): boolean {
  return OTP_PATTERN.test(text.trim());
}

/**
 * Returns null as soon as either part breaks a rule, so no half-valid body can come out.
 */
export function toCredentialBody(
  { username, password }: CredentialBody,
  withMinimum = false,
): CredentialBody | null {
  return isSubmittableUsername(username) && isSubmittablePassword(password, withMinimum)
    ? { username: username.trim(), password }
    : null;
}

/**
 * Both ends are included, and an empty text never fits.
 */
function fits(text: string, max: number): boolean {
  return text.length >= 1 && text.length <= max;
}
