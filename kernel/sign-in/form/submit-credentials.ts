import type { LocaleCode } from '@/kernel/i18n/locale';
import { hapticError } from '@/kernel/platform/haptics';
import { registerWithEmailOtp, signIn } from '@/kernel/sign-in/api/auth-api';
import type { AuthFailure, AuthResult } from '@/kernel/sign-in/api/auth-failure';
import { authFailureLine, isOtpRejection } from '@/kernel/sign-in/api/auth-failure-text';
import type { AuthGrant } from '@/kernel/sign-in/api/auth-grant';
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

/** For a look whether a silent server has made the account: by then its user has waited long enough. */
const LOOK_TIMEOUT_MS = 3_000;

/** Whose sign-up got no answer since the app began: the account may have been made all the same. */
const unanswered = new Set<string>();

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
    if (form.isSignUp) await signUp(begun, startedAt);
    else await signInOnly(begun, startedAt);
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

async function signUp(begun: Begun, startedAt: number): Promise<void> {
  const { form, locale } = begun;
  const { account, password, otp } = form;
  const enter = (timeoutMs?: number) => signIn({ username: account.trim(), password }, timeoutMs);
  const result = await registerWithEmailOtp({ email: account, password, otp, locale });
  if (result.ok) {
    await enterNewAccount(begun, enter);
    return;
  }
  let { failure } = result;
  if (isUnclear(failure)) unanswered.add(account);
  if (unanswered.has(account)) {
    // What was typed opens the account if it was made.
    const entry = await enter(failure.transport === 'timeout' ? LOOK_TIMEOUT_MS : undefined);
    if (entry.ok) {
      await enterNewAccount(begun, async () => entry);
      return;
    }
    // Nobody can tell yet whose account it is.
    if (failure.status === 409 && isUnclear(entry.failure)) failure = entry.failure;
  }
  tellRefusal(begun, failure, startedAt);
}

function tellRefusal({ form, copy }: Begun, failure: AuthFailure, startedAt: number): void {
  hapticError();
  if (failure.status === 409) {
    form.landOnSignIn(asGuide(copy.takenSoSignIn), false);
  } else if (isOtpRejection(failure)) {
    form.rejectOtp();
    showFieldError(form, { field: 'otp', message: copy.failedOtp });
  } else {
    form.showSubmitNotice(asError(lineOf(failure, copy, startedAt)));
  }
}

/** The server may have acted all the same. */
function isUnclear({ status }: AuthFailure): boolean {
  return status === 0 || status === 408 || status >= 500;
}

/** The account exists from here on: whatever fails now, nobody may be told to sign up again. */
async function enterNewAccount(
  { form, copy, land }: Begun,
  enter: () => Promise<AuthResult<AuthGrant>>,
): Promise<void> {
  const { account, password } = form;
  try {
    const result = await enter();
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
