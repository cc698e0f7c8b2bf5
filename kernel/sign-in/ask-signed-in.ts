import { resumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { subscribeSessionExpiry } from '@/kernel/session/session-renewal';
import { isSignedIn } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { currentChromeSheet, openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { type AuthGuardOptions, ensureSignedIn } from './auth-guard';

/**
 * Asks for something that needs an account. Null when the user has to sign in first, since nobody is signed in or the
 * sign-in turned out to have expired: `onResume` does the same again then, without another press.
 */
export async function askSignedIn<T>(
  options: AuthGuardOptions & { intentKey: string; onResume: () => void },
  ask: () => Promise<T>,
): Promise<T | null> {
  if (!ensureSignedIn(options)) return null;
  const user = sessionUserId();
  let hasExpired = false;
  const unsubscribe = subscribeSessionExpiry(() => {
    hasExpired = true;
  });
  const answer = await ask().finally(unsubscribe);
  if (!hasExpired) return answer;
  resumeAfterSignIn(options.intentKey, () => {
    if (sessionUserId() === user) options.onResume();
  });
  if (currentChromeSheet() !== 'auth') void offerSignIn();
  return null;
}

/** What was in front belonged to the account, and is leaving. */
async function offerSignIn(): Promise<void> {
  await whenStageFree();
  if (!isSignedIn()) openAuth();
}
