/*
 * Turns a press on the form's button into at most one submit run: a drawn busy form refuses it
 * here, and useSingleRun drops a press that comes earlier.
 */
import { useLocale } from '@/kernel/i18n/locale-hooks';
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import { submitCredentials } from './submit-credentials';
import type { AuthForm } from './use-auth-form';
import { unlessOvertaken, useGrantLanding } from './use-grant-landing';
import { useSingleRun } from './use-single-run';

/** The action of the form's own button. */
export function useCredentialSubmit(
  form: AuthForm,
  copy: AuthCopy,
  onDone: () => void,
): () => void {
  const locale = useLocale();
  const land = useGrantLanding(form, copy, onDone);
  const start = useSingleRun();
  return () => {
    if (form.busy) return;
    // Wrapped in a function because unlessOvertaken takes its number when called: the sign-in
    // overtakes others from that moment, not from the press.
    start(() => submitCredentials({ form, copy, locale, begin: () => unlessOvertaken(land) }));
  };
}
