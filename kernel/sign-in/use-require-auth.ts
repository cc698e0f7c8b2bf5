import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SessionContext, useKernelSlice } from '@/kernel/signals/kernel-contexts';
import { type AuthGuardOptions, promptSignIn } from './auth-guard';

/** The sign-in guard of a screen: call it before an action that needs an account, and go on when it says true. */
export function useRequireAuth(): (options?: AuthGuardOptions) => boolean {
  const isSignedIn = useKernelSlice(SessionContext).kind === 'signed-in';
  const { entryHint } = useTexts(AUTH_TEXTS);
  return (options = {}) => {
    if (!isSignedIn) promptSignIn(options, entryHint);
    return isSignedIn;
  };
}
