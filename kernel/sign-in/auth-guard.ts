import { SIGN_IN_TEXTS } from '@/kernel/i18n/english/sign-in';
import { textsNow } from '@/kernel/i18n/texts';
import { resumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { readSession } from '@/kernel/session/session-store';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';

export interface AuthGuardOptions {
  /** Names the action, as an area and an object: "market:scope". Of two with one name the later one runs. */
  intentKey?: string;
  /** Says why an account is needed. */
  message?: string;
  /** Runs by itself once the user has signed in; it needs an `intentKey`. */
  onResume?: () => void;
}

/** For code outside screens: true when somebody is signed in; else it asks them to. */
export function ensureSignedIn(options: AuthGuardOptions = {}): boolean {
  if (readSession().kind === 'signed-in') return true;
  promptSignIn(options, textsNow(SIGN_IN_TEXTS).signInRequired);
  return false;
}

export function promptSignIn(
  { intentKey, message, onResume }: AuthGuardOptions,
  fallback: string,
): void {
  if (intentKey && onResume) resumeAfterSignIn(intentKey, onResume);
  showToast(message?.trim() || fallback, { type: 'warning' });
  openAuth();
}
