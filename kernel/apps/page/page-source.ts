import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { TRIAL_APP_ID } from '@/kernel/env/app-id';
import { parseUrl } from '@/kernel/env/url-host';
import type { PageSource } from '@/kernel/ui/page-view/page-view-types';
import { isAllowedHostUrl } from './navigation-rule';
import { addToQuery, appendNoFeedback } from './no-feedback';
import { hidesWay, isPartOfApp } from './page-app';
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
  /** The id under which the page stores its data and sends its requests. */
  appId: string;
  /** The page's address. Empty where there is none, and for one that may not be loaded. */
  url: string;
  isRefused: boolean;
  /** The address asks for the newest version of the page, not for a copy. */
  isFresh: boolean;
}

const ID_MARKS = [/\/run\/([\w.-]+)/, /app_id=([\w.-]+)/, /[?&]tenant(?:_id)?=([\w.-]+)/];
const OWN_ID = /^(?:app_|shelf\.|daraz_)/;

export function readRunTarget(plan: RunPagePlan): RunTarget {
  const { uri, form, fallbackUri = '', appId, allowedHosts } = plan;
  const url = sanitizeExternalRunUrl(appendNoFeedback(fallbackUri || uri));
  const isRefused = url !== '' && !isAllowedHostUrl(url, allowedHosts);
  return {
    appId: keeperIdOf(resolveTargetAppId(appId, fallbackUri, uri, form), url),
    url: isRefused ? '' : url,
    isRefused,
    isFresh: [uri, fallbackUri, url].some(isDevBypassCache),
  };
}

/**
 * The id under which an app's page keeps its data. Pages that belong to no app all run under one id, but may come from
 * different people. So each folder of such pages gets an id of its own, which stays the same for every version of the
 * page.
 */
export function keeperIdOf(appId: string, address: string): string {
  const page = appId === TRIAL_APP_ID ? parseUrl(address) : null;
  if (!page) return appId;
  // The encoded signs in this path could lead into somebody else's folder, so the whole path is used as the name.
  const folder = hidesWay(page)
    ? page.pathname
    : page.pathname.replace(/\/(?:(?:v\d+|latest)\/)?[^/]*$/, '');
  return `${TRIAL_APP_ID}.${asName(page.host + folder)}`;
}

/** The app that runs: as it is given, else as an address or a form names it. */
function resolveTargetAppId(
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

interface RunPage {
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
 * Gives each page that is loaded from the device an origin of its own, so that no other app can read what it stores.
 * Nobody can ever register a name below ".invalid", so no server answers there.
 */
export function devicePageBase(appId: string): string {
  return `https://${asName(appId) || 'app'}.invalid/`;
}

/** Of letters, digits and "-" alone; no two texts share one. */
function asName(text: string): string {
  return text.replace(/[^a-z\d]/g, (sign) => `-${sign.charCodeAt(0).toString(16)}`);
}

/**
 * Whether the page of a run may go to this address. Whatever page is loaded there can reach the device and the app's
 * data, so another app's page is refused, even on the same host.
 */
export function mayOpenPage(address: string, { appId, ...plan }: RunPagePlan): boolean {
  const { appId: runsAs, url } = readRunTarget({ appId, ...plan });
  const [place = ''] = address.split('#');
  if (devicePageBase(runsAs) === (place.endsWith('/') ? place : `${place}/`)) return true;
  if (!isAllowedHostUrl(address, plan.allowedHosts)) return false;
  const pages = [url, plan.uri].filter(Boolean);
  // Such an address carries its content in itself, or was made by the running page, so no other app's page can be
  // behind it.
  return !/^https?:/i.test(address.trim()) || isPartOfApp(address, runsAs, pages);
}
