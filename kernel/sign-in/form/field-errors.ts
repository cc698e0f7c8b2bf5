/*
 * Finds the one error to show, checking in the order account, code, password and stopping at the
 * first that fails. Sign-up wants a mailbox and a code, sign-in just a username.
 */
import {
  type AuthCopy,
  isSubmittableEmail,
  isSubmittableOtp,
  isSubmittablePassword,
  isSubmittableUsername,
  MIN_PASSWORD_LENGTH,
} from '@/kernel/sign-in/api/auth-rules';
import type { AuthForm } from './use-auth-form';

export interface FieldError {
  field: 'account' | 'otp' | 'password';
  message: string;
}

/** The first thing that keeps the form from being sent. */
export function validateFieldErrors(
  { account, otp, password, isSignUp }: Pick<AuthForm, 'account' | 'otp' | 'password' | 'isSignUp'>,
  copy: AuthCopy,
): FieldError | null {
  if (isSignUp) {
    const mailboxError = validateMailbox(account, copy);
    if (mailboxError) return { field: 'account', message: mailboxError };
    if (!isSubmittableOtp(otp)) return { field: 'otp', message: copy.needOtp };
  } else if (!isSubmittableUsername(account)) {
    return { field: 'account', message: copy.needUsernameSignIn };
  }
  if (isSubmittablePassword(password, isSignUp)) return null;
  // With a minimum of 6, "12345" is told the length in sign-up. An empty password, or one refused
  // for another reason, gets the general line.
  const isTooShort = password !== '' && password.length < MIN_PASSWORD_LENGTH;
  const message = isTooShort ? copy.needPasswordLength(MIN_PASSWORD_LENGTH) : copy.needPassword;
  return { field: 'password', message };
}

/** Why no code can be sent there. */
export function validateMailbox(account: string, copy: AuthCopy): string | null {
  if (isSubmittableEmail(account)) return null;
  // Blanks alone count as nothing typed.
  return account.trim() ? copy.needMailbox : copy.needUsername;
}
