import type { LocaleCode } from '@/kernel/i18n/locale';
import { hapticError } from '@/kernel/platform/haptics';
import { registerWithEmailOtp, signIn } from '@/kernel/sign-in/api/auth-api';
import type { AuthFailure } from '@/kernel/sign-in/api/auth-failure';
import { authFailureLine, isOtpRejection } from '@/kernel/sign-in/api/auth-failure-text';
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import { asError, asGuide } from './auth-notice';
import { type FieldError, validateFieldErrors } from './field-errors';
import type { AuthForm } from './use-auth-form';
import type { LandGrant } from './use-grant-landing';

interface Submission {
  form: AuthForm;
  copy: AuthCopy;
  locale: LocaleCode;
  /** Makes this sign-in the one that counts. */
  begin: () => LandGrant;
}

interface Begun extends Omit<Submission, 'begin'> {
  land: LandGrant;
}

/** Signs in with what the form holds; in sign-up, makes the account first. */
export async function submitCredentials(submission: Submission): Promise<void> {
  const { begin, ...rest } = submission;
  const { form, copy } = rest;
  form.clearErrors();
  const error = validateFieldErrors(form, copy);
  if (error) {
    hapticError();
    showFieldError(form, error);
    return;
  }
  form.beginWork({ kind: 'form' });
  const startedAt = Date.now();
  const begun = { ...rest, land: begin() };
  try {
    if (!form.isSignUp) await signInOnly(begun, startedAt);
    else if (await isRegistered(begun, startedAt)) await enterNewAccount(begun);
  } catch {
    const failure = { status: 0, reason: null };
    form.showSubmitNotice(asError(lineOf(failure, copy, startedAt)));
  } finally {
    form.endWork();
  }
}

async function signInOnly({ form, copy, land }: Begun, startedAt: number): Promise<void> {
  const { account, password } = form;
  const result = await signIn({ username: account.trim(), password });
  if (result.ok) {
    const isLanded = land(result.value, { account, password, signedUp: false });
    if (!isLanded) form.showSubmitNotice(asError(copy.failedGeneric));
    return;
  }
  hapticError();
  const message = lineOf(result.failure, copy, startedAt);
  if (result.failure.status === 401) showFieldError(form, { field: 'password', message });
  else form.showSubmitNotice(asError(message));
}

async function isRegistered({ form, copy, locale }: Begun, startedAt: number): Promise<boolean> {
  const { account, password, otp } = form;
  const result = await registerWithEmailOtp({ email: account, password, otp, locale });
  if (result.ok) return true;
  const { failure } = result;
  hapticError();
  if (failure.status === 409) {
    form.landOnSignIn(asGuide(copy.takenSoSignIn), false);
  } else if (isOtpRejection(failure)) {
    form.rejectOtp();
    showFieldError(form, { field: 'otp', message: copy.failedOtp });
  } else {
    form.showSubmitNotice(asError(lineOf(failure, copy, startedAt)));
  }
  return false;
}

/** The account exists from here on: whatever fails now, nobody may be told to sign up again. */
async function enterNewAccount({ form, copy, land }: Begun): Promise<void> {
  const { account, password } = form;
  try {
    const result = await signIn({ username: account.trim(), password });
    if (result.ok && land(result.value, { account, password, signedUp: true })) return;
    if (!result.ok) hapticError();
  } catch {
    // Told below, like any other way of not getting in.
  }
  form.landOnSignIn(asGuide(copy.createdNotSignedIn), true);
}

function lineOf(failure: AuthFailure, copy: AuthCopy, startedAt: number): string {
  return authFailureLine(failure, copy, 'credentials', Date.now() - startedAt);
}

function showFieldError(form: AuthForm, { field, message }: FieldError): void {
  if (field === 'account') {
    form.setAccountError(message);
    form.focusAccount();
  } else if (field === 'otp') {
    form.setOtpError(message);
    form.focusOtp();
  } else {
    form.setPasswordError(message);
    form.focusPassword();
  }
}
