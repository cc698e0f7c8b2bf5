import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import type { PageSource } from '@/kernel/ui/page-view/page-view-types';
import { isAllowedHostUrl } from './navigation-rule';
import { addToQuery, appendNoFeedback } from './no-feedback';
import { isDevBypassCache } from './page-cache';
import { sanitizeExternalRunUrl } from './run-page-url';

/** Where a run's page comes from, as its plan says. */
export interface RunPagePlan {
  /** Empty for an app that the device has the page of. */
  uri: string;
  /** Signs the user in at `uri`, which then shows the page. */
  form?: string;
  /** The same page without a session. */
  fallbackUri?: string;
  appId?: string;
  allowedHosts: readonly string[];
}

export interface RunTarget {
  appId: string;
  /** The page's address. Empty where there is none, and for one that may not be loaded. */
  url: string;
  isRefused: boolean;
  /** The address asks for the page as it is now. */
  isFresh: boolean;
}

const ID_MARKS = [/\/run\/([\w.-]+)/, /app_id=([\w.-]+)/, /[?&]tenant(?:_id)?=([\w.-]+)/];
const OWN_ID = /^(?:app_|shelf\.|daraz_)/;

export function readRunTarget(plan: RunPagePlan): RunTarget {
  const { uri, form, fallbackUri = '', appId, allowedHosts } = plan;
  const url = sanitizeExternalRunUrl(appendNoFeedback(fallbackUri || uri));
  const isRefused = url !== '' && !isAllowedHostUrl(url, allowedHosts);
  return {
    appId: resolveTargetAppId(appId, fallbackUri, uri, form),
    url: isRefused ? '' : url,
    isRefused,
    isFresh: [uri, fallbackUri, url].some(isDevBypassCache),
  };
}

/** The app that runs: as it is given, else as an address or a form names it. */
export function resolveTargetAppId(
  appId?: string | null,
  fallbackUri?: string | null,
  uri?: string | null,
  body?: string | null,
): string {
  const given = appId?.trim();
  if (given) return given;
  for (const place of [fallbackUri, uri, body]) {
    const marked = ID_MARKS.map((mark) => mark.exec(place ?? '')?.[1]).find(Boolean);
    const id = marked ?? (place && OWN_ID.test(place) ? place : null);
    if (id) return normalizeRunnableAppId(id);
  }
  return '';
}

/** How far a run had to fall back, because what it was to show failed. */
export type RunFall = 'none' | 'session' | 'page';

export interface RunPage {
  /** "evolved" is the page as its owner has had it improved, "copy" that of an earlier run. */
  origin: 'evolved' | 'copy' | 'session' | 'hosted';
  source: PageSource;
}

interface PagesAtHand {
  target: RunTarget;
  plan: RunPagePlan;
  fall: RunFall;
  evolvedHtml: string | null;
  cachedHtml: string | null;
  /** When the run began, for an address that must not come from a cache. */
  startedAt: number;
}

/** The page to load, or null for the one that is built into the app. */
export function chooseRunPage(pages: PagesAtHand): RunPage | null {
  const { target, plan, fall, evolvedHtml, cachedHtml, startedAt } = pages;
  if (fall === 'page') return null;
  const html = evolvedHtml ?? cachedHtml;
  if (html) {
    const baseUrl = target.url || devicePageBase(target.appId);
    return { origin: evolvedHtml ? 'evolved' : 'copy', source: { html, baseUrl } };
  }
  if (!target.url) return null;
  if (plan.form && fall === 'none') {
    return { origin: 'session', source: { uri: plan.uri, form: plan.form } };
  }
  const uri = target.isFresh ? addToQuery(target.url, `_ts=${startedAt}`) : target.url;
  return { origin: 'hosted', source: { uri } };
}

/**
 * Gives a page that the device has an origin, and with it a storage, that no other app shares. Nothing answers there:
 * names below ".invalid" belong to nobody, for good.
 */
export function devicePageBase(appId: string): string {
  const name = appId.replace(/[^a-z\d]/g, (sign) => `-${sign.charCodeAt(0).toString(16)}`);
  return `https://${name || 'app'}.invalid/`;
}

/** The bridge to the device goes wherever a page goes, so every page is held to this. */
export function mayOpenPage(
  address: string,
  appId: string,
  allowedHosts: readonly string[],
): boolean {
  const [place = ''] = address.split('#');
  const isOwn = devicePageBase(appId) === (place.endsWith('/') ? place : `${place}/`);
  return isOwn || isAllowedHostUrl(address, allowedHosts);
}
