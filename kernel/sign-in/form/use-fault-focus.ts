import { useEffect, useEffectEvent, useRef } from 'react';
import type { AuthForm } from './use-auth-form';

/** An input that is switched off takes no focus: the one to fill next gets it when the form is back. */
export function useFaultFocus(form: AuthForm): void {
  const focusFault = useEffectEvent(() => {
    if (form.accountError) form.focusAccount();
    else if (form.otpError) form.focusOtp();
    else if (form.passwordError) form.focusPassword();
    else if (form.submitNotice) form.regainFocus();
  });
  const focusNext = useEffectEvent(() => {
    if (!form.account) form.focusAccount();
    else form.focusPassword();
  });
  const mode = useRef(form.mode);
  useEffect(() => {
    if (!form.busy) focusFault();
  }, [form.busy]);
  useEffect(() => {
    if (mode.current === form.mode) return;
    mode.current = form.mode;
    focusNext();
  }, [form.mode]);
}
