/*
 * Works out which hosts and base addresses the app uses, from the build settings and from what a
 * caller passes in. Values naming the retired domain are either translated to the product domain
 * or dropped in favour of a default. The module resolves its own defaults once at load and exports
 * them piece by piece, while resolveEndpoints can be called again with other bases. Since that
 * first call happens during loading, the constants it reads must stand above it.
 */
import {
  buildSettings,
  ENGINE_DOMAINS,
  PRODUCT_DOMAIN,
  RETIRED_DOMAIN,
  SIBLING_DOMAIN,
} from './build-settings';
import { isNumericOrLoopbackHost, LOOPBACK_HOSTS } from './loopback';
import { hostOf } from './url-host';

interface Endpoints {
  rootDomain: string;
  apiHost: string;
  apiBaseUrl: string;
  /**
   * Undefined when the build sets none or names one on the retired domain.
   */
  fallbackApiBaseUrl: string | undefined;
  cdnHost: string;
  cdnBaseUrl: string;
  mediaBaseUrl: string;
  r2: typeof ACTIVE_R2_CONFIG;
  legalUrls: { privacy: string; terms: string; support: string; refund: string };
  /**
   * Bare host names, without scheme or port. Names may occur twice, for example when apiHost is
   * also one of the product's services, so the list suits a membership test and not a count.
   */
  allowedHosts: string[];
}

const BASE_SERVICES = {
  pdc: `https://pdc.${PRODUCT_DOMAIN}`,
  sic: `https://sic.${PRODUCT_DOMAIN}`,
  studio: `https://studio.${PRODUCT_DOMAIN}`,
  run: `https://run.${PRODUCT_DOMAIN}`,
  llm: `https://llm.${PRODUCT_DOMAIN}`,
  pool: `https://pool.${PRODUCT_DOMAIN}`,
  cdn: `https://cdn.${PRODUCT_DOMAIN}`,
  tovrane: `https://tovrane.${PRODUCT_DOMAIN}`,
} as const;

/** The object store behind the CDN. The app reads through the CDN and never calls it. */
const R2_BUCKET = 'cdn';
export const R2_DEV_HOST = buildSettings.objectStoreDevHost;
const R2_DEV_PUBLIC_URL = `https://${R2_DEV_HOST}`;
const R2_ACCOUNT_ID = buildSettings.objectStoreAccount;
const R2_S3_ENDPOINT = buildSettings.objectStoreEndpoint;
const R2_S3_API_URL = `${R2_S3_ENDPOINT}/${R2_BUCKET}`;
const ACTIVE_R2_CONFIG = {
  bucket: R2_BUCKET,
  s3ApiUrl: R2_S3_API_URL,
  devPublicUrl: R2_DEV_PUBLIC_URL,
  accountId: R2_ACCOUNT_ID,
  endpoint: R2_S3_ENDPOINT,
} as const;

const SERVICES = [
  'api',
  'studio',
  'lumekit',
  'run',
  'fast',
  'pdc',
  'sic',
  'pool',
  'llm',
  'tovrane',
  'cdn',
];
/**
 * The same host labels as in LUMEKIT_CDN_BUCKETS. A bucket added there is missing from
 * allowedHosts until its label is here too.
 */
const SIBLING_BUCKETS = ['apps', 'spec', 'base', 'sdk', 'cdn'];

export const DEFAULT_ROOT_DOMAIN = buildSettings.rootDomain || PRODUCT_DOMAIN;
/**
 * unlessRetired turns an empty setting into undefined, so that ?? can pass on to the default; an
 * empty string would be kept.
 */
export const DEFAULT_CDN_HOST = unlessRetired(buildSettings.cdnHost) ?? `cdn.${PRODUCT_DOMAIN}`;
export const DEFAULT_CDN_BASE_URL =
  unlessRetired(buildSettings.cdnBaseUrl) ?? `https://${DEFAULT_CDN_HOST}`;
export const DEFAULT_RUN_BASE_URL = buildSettings.runBaseUrl || BASE_SERVICES.run;

/**
 * Must stay below the constants above: resolveEndpoints reads them, and a const that is read
 * before its declaration has run throws.
 */
const defaults = resolveEndpoints(
  buildSettings.apiBaseUrl,
  buildSettings.rootDomain,
  buildSettings.cdnBaseUrl,
);
export const DEFAULT_PRIMARY_DOMAIN = defaults.rootDomain;
/** For hosts that name the platform’s own. @public */
export const DEFAULT_API_HOST = defaults.apiHost;
export const DEFAULT_API_BASE_URL = defaults.apiBaseUrl;
export const DEFAULT_FALLBACK_API_BASE_URL = defaults.fallbackApiBaseUrl;
/** For hosts that name the platform’s own. @public */
export const DEFAULT_LEGAL_URLS = defaults.legalUrls;
export const DEFAULT_ALLOWED_HOSTS = defaults.allowedHosts;
export const DEFAULT_MEDIA_BASE_URL = defaults.mediaBaseUrl;
/**
 * Takes the build's CDN base as it stands, retired domain included, unlike DEFAULT_CDN_BASE_URL.
 */
export const ACTIVE_CDN_BASE_URL = defaults.cdnBaseUrl;

export function resolveEndpoints(apiBase = '', root = '', cdnBase = ''): Endpoints {
  const given = apiBase.trim();
  const rootDomain = presentDomain(root.trim() || domainOf(given)) || DEFAULT_ROOT_DOMAIN;
  const apiBaseUrl = presentApiHost(given.replace(/\/+$/, '') || `https://api.${rootDomain}`);
  // Without a scheme the base can't be parsed as an address, and the host is then built from the
  // root domain.
  const apiHost = hostOf(apiBaseUrl) ?? `api.${rootDomain}`;
  const cdnBaseUrl = cdnBase.trim() || DEFAULT_CDN_BASE_URL;
  return {
    rootDomain,
    apiHost,
    apiBaseUrl,
    fallbackApiBaseUrl: unlessRetired(buildSettings.fallbackApiBaseUrl),
    cdnHost: DEFAULT_CDN_HOST,
    cdnBaseUrl,
    mediaBaseUrl: cdnBaseUrl,
    r2: ACTIVE_R2_CONFIG,
    legalUrls: {
      privacy: `https://${rootDomain}/privacy.html`,
      terms: `https://${rootDomain}/terms.html`,
      support: `https://${rootDomain}/support.html`,
      refund: `https://${rootDomain}/refund.html`,
    },
    allowedHosts: [
      apiHost,
      rootDomain,
      ...withHosts(PRODUCT_DOMAIN, SERVICES),
      ...withHosts(RETIRED_DOMAIN, SERVICES),
      ...withHosts(SIBLING_DOMAIN, SIBLING_BUCKETS),
      DEFAULT_CDN_HOST,
      ...ENGINE_DOMAINS.flatMap((domain) => withHosts(domain, ['www'])),
      R2_DEV_HOST,
      ...LOOPBACK_HOSTS,
    ],
  };
}

export function presentDomain(domain: string): string {
  // Compares the whole name, so a subdomain of the retired domain passes through unchanged.
  return domain === RETIRED_DOMAIN ? PRODUCT_DOMAIN : domain;
}

export function presentApiHost(url: string): string {
  // Swaps the host inside the address and leaves scheme, port and path alone.
  return url.replace(`api.${RETIRED_DOMAIN}`, `api.${PRODUCT_DOMAIN}`);
}

function unlessRetired(value: string): string | undefined {
  return value && !value.includes(RETIRED_DOMAIN) ? value : undefined;
}

/** The domain above a host; a bare address has none. */
function domainOf(url: string): string {
  const host = hostOf(url) ?? '';
  const labels = host.split('.');
  return labels.length < 2 || isNumericOrLoopbackHost(host) ? '' : labels.slice(-2).join('.');
}

function withHosts(domain: string, names: readonly string[]): string[] {
  // The domain itself comes first, so passing only www yields two hosts.
  return [domain, ...names.map((name) => `${name}.${domain}`)];
}
