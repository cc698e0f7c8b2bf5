import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import { holdWindow } from '@/kernel/platform/held-window';
import { claimIncomingLinks } from '@/kernel/platform/incoming-links';
import { ownLink } from '@/kernel/platform/own-link';
import { initiateSocial, socialFailure } from '@/kernel/sign-in/api/social-api';
import { offeredAuthChannels } from './auth-channels';
import {
  beginSocialAttempt,
  endSocialAttempt,
  leadsBack,
  openSocialAttempt,
  type SocialAttempt,
} from './social-attempt';
import {
  CANCELLED,
  paramsFromUrl,
  type RedirectParams,
  redeemRedirect,
  type SocialSignInResult,
} from './social-redirect';

const REDIRECT_PATH = 'oauth/callback';

/** For forms that leave the whole section out. @public */
export function isSocialAuthOffered(): boolean {
  return offeredAuthChannels().length > 0;
}

/** Lets the user sign in at the provider's page, in a browser of its own. */
export async function signInWithSocial(platform: string): Promise<SocialSignInResult> {
  // A browser window left open would be taken again, with the page of the former attempt in it.
  if (openSocialAttempt()) dismissBrowser();
  const attempt = beginSocialAttempt(platform, ownLink(REDIRECT_PATH));
  const held = holdWindow();
  try {
    const page = await initiateSocial(platform, attempt.redirectUri);
    // Another attempt has begun meanwhile, with a page of its own.
    if (openSocialAttempt() !== attempt) return CANCELLED;
    if (!page.ok) return page;
    if (held?.closed) return CANCELLED;
    attempt.addressed = true;
    attempt.state = paramsFromUrl(page.value).state?.trim() || null;
    const params = await openAuthorize(page.value, attempt, held);
    return params ? await redeemRedirect(attempt, params) : CANCELLED;
  } catch {
    // No browser would open: there is none, or the platform held the window back.
    return socialFailure(502);
  } finally {
    held?.close();
    endSocialAttempt(attempt);
  }
}

/**
 * Resolves to what the provider sends back, or to null when the user turned away. The way back reaches the app
 * as a link or as the result of the browser, whichever the platform tells first.
 */
function openAuthorize(
  address: string,
  attempt: SocialAttempt,
  held: Window | null,
): Promise<RedirectParams | null> {
  return new Promise((resolve, reject) => {
    const settle = (redirect: string | null) => {
      unclaim();
      resolve(redirect === null ? null : paramsFromUrl(redirect));
    };
    const unclaim = claimIncomingLinks((link) => {
      if (!leadsBack(link, attempt)) return false;
      if (/access_token=|code=/.test(link)) {
        settle(link);
        dismissBrowser();
      }
      return true;
    });
    openAuthSessionAsync(address, attempt.redirectUri, {
      showInRecents: false,
      preferEphemeralSession: false,
      ...(held && { windowName: held.name }),
    }).then(
      (result) => settle(result.type === 'success' ? result.url : null),
      (error) => {
        unclaim();
        reject(error);
      },
    );
  });
}

function dismissBrowser(): void {
  try {
    dismissAuthSession();
  } catch {
    // The browser window may be gone already.
  }
}
