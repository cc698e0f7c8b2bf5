import { type RefObject, useEffect, useRef, useState } from 'react';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { hapticError } from '@/kernel/platform/haptics';
import { sendEmailOtp } from '@/kernel/sign-in/api/auth-api';
import { authFailureLine } from '@/kernel/sign-in/api/auth-failure-text';
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import { asError, asGuide } from './auth-notice';
import { validateMailbox } from './field-errors';
import { NO_OTP_HOLD, type OtpHold, otpHoldFor, otpHoldUntil, secondsLeft } from './otp-code';
import type { AuthForm } from './use-auth-form';
import { useSingleRun } from './use-single-run';

interface OtpSend {
  /** A request for a code is under way. */
  sending: boolean;
  /** The end of the wait for the address being typed; 0 for none. */
  cooldownUntil: number;
  request(): void;
}

interface OtpRequest {
  form: AuthForm;
  copy: AuthCopy;
  locale: LocaleCode;
  /** The address in the form, which may change while the request is under way. */
  typed: RefObject<string>;
  setSending: (sending: boolean) => void;
  setHold: (hold: OtpHold) => void;
}

export function useOtpSend(form: AuthForm, copy: AuthCopy): OtpSend {
  const locale = useLocale();
  const [sending, setSending] = useState(false);
  const [hold, setHold] = useState(NO_OTP_HOLD);
  const typed = useRef(form.account);
  useEffect(() => {
    typed.current = form.account;
  }, [form.account]);
  const start = useSingleRun();
  const cooldownUntil = otpHoldUntil(hold, form.account);
  return {
    sending,
    cooldownUntil,
    request() {
      if (form.busy) return;
      start(() => requestCode({ form, copy, locale, typed, setSending, setHold }, cooldownUntil));
    },
  };
}

/** Says so when no code can be asked for now. */
function mayAsk(form: AuthForm, copy: AuthCopy, cooldownUntil: number): boolean {
  const error = validateMailbox(form.account, copy);
  const wait = secondsLeft(cooldownUntil);
  if (error) {
    hapticError();
    form.setAccountError(error);
    form.focusAccount();
  } else if (wait > 0) {
    form.showOtpNotice(asGuide(copy.otpCooling(wait)));
  }
  return !error && wait === 0;
}

async function requestCode(request: OtpRequest, cooldownUntil: number): Promise<void> {
  const { form, copy, setSending } = request;
  if (!mayAsk(form, copy, cooldownUntil)) return;
  form.showOtpNotice(null);
  setSending(true);
  try {
    await sendCode(request);
  } finally {
    setSending(false);
  }
}

async function sendCode({ form, copy, locale, typed, setHold }: OtpRequest): Promise<void> {
  const email = form.account.trim();
  const startedAt = Date.now();
  const result = await sendEmailOtp({ email, locale });
  // The server counts the requests for all addresses together.
  const isRateLimit = !result.ok && result.failure.status === 429;
  if (result.ok || isRateLimit) setHold(otpHoldFor(email, isRateLimit));
  // What holds for one address must not be read as said of another.
  if (typed.current !== form.account && !isRateLimit) return;
  if (!result.ok) {
    const line = authFailureLine(result.failure, copy, 'send-code', Date.now() - startedAt);
    form.showOtpNotice(asError(line));
    return;
  }
  form.showOtpNotice(asGuide(result.value.delivered ? copy.otpSent : copy.otpReady));
  // Whoever is typing the password by now would go on in the code field, for all to read.
  if (!form.passwordRef.current?.isFocused()) form.focusOtp();
}
