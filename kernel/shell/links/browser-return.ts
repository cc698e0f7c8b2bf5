import { isAwaitedRedirect } from '@/kernel/sign-in/provider/social-attempt';

/** Screens that a page outside the app hands back to. Nothing in the app leads there. */
const RETURN_PATHS = ['oauth/callback', 'pay/result', 'pay/stripe-result'];
const OWN_LINK = /^(?:revididavu|orvanta):\/*([^?#]*)(.*)$/is;

/** The screen that such a page hands back to; null for every other link. */
export function browserReturnPath(link: string): string | null {
  const [, address = '', rest = ''] = OWN_LINK.exec(link.trim()) ?? [];
  const path = address.replace(/\/+$/, '');
  return RETURN_PATHS.includes(path) ? `/${path}${rest}` : null;
}

interface SystemPath {
  path: string;
  /** The link that started the app. */
  initial: boolean;
}

/** The router asks this for each link from the system: all but these few are the link intake's to follow. */
export function redirectSystemPath({ path, initial }: SystemPath): string | null {
  const back = browserReturnPath(path);
  if (back !== null && !isAwaitedRedirect(path)) return back;
  return initial ? '/' : null;
}
