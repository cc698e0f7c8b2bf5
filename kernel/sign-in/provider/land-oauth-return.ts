import { replaceScreen } from '@/kernel/nav/go-screen';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { writeSession } from '@/kernel/session/session-store';
import { grantToSession } from '@/kernel/sign-in/api/grant-session';
import {
  concludeChromeIntentPageHop,
  openAuth,
  restoreChromeTrail,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import { takeHopReturn } from '@/kernel/surfaces/links/hop-return';
import { noteSocialReturn, openSocialAttempt, type SocialReturnNote } from './social-attempt';
import {
  answersAttempt,
  isSocialCancelled,
  type RedirectParams,
  redeemRedirect,
} from './social-redirect';

/** Ends a provider sign-in that came back as a screen. `isShown` tells whether the screen still is. */
export async function landOauthReturn(
  params: RedirectParams,
  isShown: () => boolean,
): Promise<void> {
  const attempt = openSocialAttempt();
  // Without an attempt of ours this is a link from elsewhere, and signs nobody in.
  if (!attempt || !answersAttempt(params)) {
    leaveForReturn();
    return;
  }
  const result = await redeemRedirect(attempt, params);
  if (result.ok) {
    writeSession(grantToSession(result.value));
    concludeChromeIntentPageHop();
    if (isShown()) leaveForReturn();
  } else if (isSocialCancelled(result)) {
    landNote({ kind: 'cancelled' }, isShown);
  } else {
    landNote({ kind: 'failed', failure: result.failure }, isShown);
  }
}

export function leaveForReturn(): void {
  replaceScreen(takeHopReturn() ?? '/');
}

/** Back to where the user was, with the sign-in sheet over it to tell how it ended. */
function landNote(note: SocialReturnNote, isShown: () => boolean): void {
  noteSocialReturn(note);
  concludeChromeIntentPageHop();
  if (!isShown()) return;
  leaveForReturn();
  setTimeout(() => void reopenSignIn(), 0);
}

async function reopenSignIn(): Promise<void> {
  await isSignedInSettled();
  restoreChromeTrail();
  openAuth();
}
