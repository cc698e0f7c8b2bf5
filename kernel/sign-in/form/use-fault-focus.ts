import { useEffect, useEffectEvent } from 'react';
import type { AuthForm } from './use-auth-form';

/** An input that is switched off takes no focus: the one at fault gets it when the form is back. */
export function useFaultFocus(form: AuthForm): void {
  const focusFault = useEffectEvent(() => {
    if (form.accountError) form.focusAccount();
    else if (form.otpError) form.focusOtp();
    else if (form.passwordError) form.focusPassword();
  });
  useEffect(() => {
    if (!form.busy) focusFault();
  }, [form.busy]);
}
