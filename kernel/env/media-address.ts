/*
 * Rewrites stored addresses of media and micro-app pages to the hosts that serve them now. Both
 * exported functions first let placePath claim the "/apps/" and "/official/" paths, then go
 * through their own cases from specific to general and return what they don't recognize. The bases
 * are worked out once at load, without a slash at the end, because the paths joined to them bring
 * their own.
 */
import { RETIRED_PORT_ORIGINS } from './asset-url';
import { OBJECT_STORE_DEV_DOMAIN } from './build-settings';
import { isNumericOrLoopbackHost } from './loopback';
import { platformHosts } from './platform-hosts';
import {
  DEFAULT_CDN_BASE_URL,
  DEFAULT_MEDIA_BASE_URL,
  DEFAULT_RUN_BASE_URL,
} from './resolve-endpoints';
import { parseUrl } from './url-host';

const { officialApps, officialFormats, legacyApps, cdn, retiredCdn, retiredDomain } = platformHosts;

/**
 * The media base follows the build's CDN setting as given and may still name the retired domain;
 * DEFAULT_CDN_BASE_URL has already been filtered for that.
 */
const MEDIA_ORIGIN = withoutSlash(
  DEFAULT_MEDIA_BASE_URL.includes(retiredDomain) ? DEFAULT_CDN_BASE_URL : DEFAULT_MEDIA_BASE_URL,
);
const RUN_BASE = withoutSlash(DEFAULT_RUN_BASE_URL);
const RUN_PAGES_ON_CDN = [cdn, retiredCdn].map((host) => `${host}/run`);
const ADDRESS = /^(https?:\/\/[^/?#]*)(.*)$/is;
/**
 * URL reports an empty port for the default of its scheme; 80 or 443 shows up only with the other
 * scheme.
 */
const USUAL_PORTS = ['', '80', '443'];

/** Leads an address of something that was created to where it is served today. Doing it twice changes nothing. */
export function normalizeCreationMediaUrl(url: string): string {
  if (url.startsWith('data:') || url.startsWith('/run') || url.includes('tenant=')) return url;
  if (url.startsWith('/')) return placePath(url) ?? MEDIA_ORIGIN + url;
  const [, origin = '', rest = ''] = ADDRESS.exec(url.trim()) ?? [];
  const known = origin.toLowerCase();
  // An address that was moved before stops here, which is what makes a second pass harmless.
  if (!known || known === MEDIA_ORIGIN.toLowerCase()) return url;
  const hasMoved =
    known.endsWith(`.${OBJECT_STORE_DEV_DOMAIN}`) ||
    known.includes(retiredDomain) ||
    RETIRED_PORT_ORIGINS.includes(known) ||
    rest.startsWith('/generated/');
  return hasMoved ? MEDIA_ORIGIN + rest : url;
}

/** The same for the page of a micro-app that was made. */
export function sanitizeRunUrl(url: string | null | undefined): string | undefined {
  const page = url?.trim();
  if (!page) return undefined;
  const placed = placePath(page);
  if (placed) return placed;
  const isWhole = /^[a-z][a-z\d+.-]*:/i.test(page);
  // A relative page with a tenant belongs to the run host, but a whole address with one doesn't
  // qualify: it goes on to the host checks below.
  if (page.startsWith('/run') || (!isWhole && page.includes('tenant='))) {
    return `${RUN_BASE}${page.startsWith('/') ? '' : '/'}${page}`;
  }
  const misplaced = RUN_PAGES_ON_CDN.find((start) => page.includes(start));
  if (misplaced) {
    return page
      .replace(`https://${misplaced}`, `${RUN_BASE}/run`)
      .replace(`http://${misplaced}`, `${RUN_BASE}/run`);
  }
  if (page.startsWith(`${legacyApps}/apps/`)) return officialApps + page.slice(legacyApps.length);
  const parsed = parseUrl(page);
  // A bare name such as "index.html" can't be parsed and comes back merely trimmed.
  if (!parsed) return page;
  // Somebody's own machine, where a phone finds nothing.
  const isLocal = isNumericOrLoopbackHost(parsed.hostname) || !USUAL_PORTS.includes(parsed.port);
  return isLocal ? RUN_BASE + parsed.pathname + parsed.search : page;
}

function placePath(path: string): string | null {
  if (path.startsWith('/apps/')) return officialApps + path;
  return path.startsWith('/official/') ? officialFormats + path : null;
}

function withoutSlash(base: string): string {
  return base.replace(/\/+$/, '');
}
