import { parseAppIdFromHref } from '@/kernel/env/app-id';
import { siteRoot } from '@/kernel/env/site-root';
import { navigateScreen, pushScreen } from '@/kernel/nav/go-screen';
import { tabRouteForPath } from '@/kernel/nav/tab-table';
import { openOutside } from '@/kernel/platform/open-outside';
import { track } from '@/kernel/telemetry/track';
import { readAppPage } from './app-link';
import { isAllowedHref, isSitePath } from './href-rules';
import { nameInLink } from './link-names';
import {
  anyTargetForPath,
  linkedAppOpener,
  resolveLinkTarget,
  surfaceTargetForPath,
} from './link-targets';

const OWN_SCHEME = /^(?:revididavu|orvanta):\/\//i;
const APP_ID_IN_ADDRESS = /(?:app_|shelf\.)\w+/;

/** Follows a link, whoever it comes from. Resolves to whether it led anywhere; the caller tells the user. */
export async function openHref(text: string): Promise<boolean> {
  const href = text.trim();
  if (!isAllowedHref(href)) return false;
  if (OWN_SCHEME.test(href)) return followOwnLink(href);
  if (isSitePath(href)) return routeInApp(href);
  const site = siteRoot();
  const place = href.startsWith(site) ? href.slice(site.length) : '';
  // Micro-apps and works are shared under these two addresses. The app opens them itself: the web site has no page for
  // a single one.
  if (/^\/(?:market|explore)\?/.test(place)) return routeInApp(place);
  const appId = APP_ID_IN_ADDRESS.exec(href)?.[0];
  if (appId) void linkedAppOpener()(appId, undefined, href);
  else if (!(await openOutside(href))) return false;
  return followed();
}

async function followOwnLink(href: string): Promise<boolean> {
  // Split by hand: a URL parser would take the name for a host.
  const [path = '', query = ''] = href.replace(OWN_SCHEME, '').split('?');
  const target = resolveLinkTarget(nameInLink(path));
  if (target) {
    target(new URLSearchParams(query));
    return followed();
  }
  const appId = parseAppIdFromHref(href);
  if (appId) {
    const { title, url } = readAppPage(href);
    return linkedAppOpener()(appId, title, url);
  }
  return routeInApp(`/${path.replace(/^\/+/, '')}${query && `?${query}`}`);
}

function routeInApp(path: string): boolean {
  // The path of a link with a scheme has not been checked yet.
  if (!isSitePath(path)) return false;
  const isTab = tabRouteForPath(path) !== null;
  // Runs the target at once, even where the router would find it through the not-found screen: that takes longer, and a
  // link that comes later must win.
  const runTarget = isTab ? surfaceTargetForPath(path) : anyTargetForPath(path);
  if (runTarget) runTarget();
  else if (isTab) navigateScreen(path);
  else pushScreen(path);
  return followed();
}

function followed(): true {
  track('open_href');
  return true;
}
