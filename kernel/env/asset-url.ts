import { OBJECT_STORE_DEV_DOMAIN, RETIRED_DOMAIN } from './build-settings';
import { isLoopbackUrl } from './loopback';
import { platformHosts } from './platform-hosts';
import {
  ACTIVE_CDN_BASE_URL,
  DEFAULT_API_BASE_URL,
  DEFAULT_RUN_BASE_URL,
  R2_DEV_HOST,
} from './resolve-endpoints';

/** Former local servers, whose files have moved to the CDN. */
export const RETIRED_PORT_ORIGINS = ['127.0.0.1', 'localhost'].flatMap((host) =>
  [8208, 8288, 8221, 8220, 9000].map((port) => `http://${host}:${port}`),
);

const RETIRED_CDN_ORIGIN = originOf(`cdn.${RETIRED_DOMAIN}`);
const OBJECT_STORE_ORIGIN = originOf(R2_DEV_HOST, 'g');
const ANY_BUCKET_ORIGIN = new RegExp(
  `^https?://[a-z0-9-]+\\.${escapePattern(OBJECT_STORE_DEV_DOMAIN)}`,
  'i',
);
const FORMER_APPS = `${platformHosts.legacyApps}/apps/`;
const APPS = `${platformHosts.officialApps}/apps/`;
const ORIGIN = /^https?:\/\/[^/]*/i;
const LOCAL_ORIGIN = /https?:\/\/(?:10\.0\.2\.2|localhost|127(?:\.\d{1,3}){3})(?![\w.-])/i;

/** For links to an app outside of this one. @public */
export function buildRunUrl(appId: string, runBase?: string): string {
  const base = runBase?.trim() || DEFAULT_RUN_BASE_URL;
  return `${base.replace(/\/+$/, '')}/run/${encodeURIComponent(appId.trim())}`;
}

export function buildCdnAssetUrl(path: string): string {
  return ACTIVE_CDN_BASE_URL + (path.startsWith('/') ? path : `/${path}`);
}

/** The storage’s older name. @public */
export const buildR2AssetUrl = buildCdnAssetUrl;

/** Leads an address of a picture or a file, from whatever time of the platform, to where it is served today. */
export function normalizeR2CdnUrl(url: string | null | undefined): string | undefined {
  const given = url?.trim();
  if (!given) return undefined;
  const moved = (given.startsWith('/') ? ACTIVE_CDN_BASE_URL + given : given)
    .replace(RETIRED_CDN_ORIGIN, ACTIVE_CDN_BASE_URL)
    .replace(OBJECT_STORE_ORIGIN, ACTIVE_CDN_BASE_URL)
    .replace(ANY_BUCKET_ORIGIN, ACTIVE_CDN_BASE_URL);
  const placed = moved.startsWith(FORMER_APPS) ? APPS + moved.slice(FORMER_APPS.length) : moved;
  const secured = isLoopbackUrl(placed) ? placed : placed.replace(/^http:\/\//i, 'https://');
  return withoutLocalServer(secured);
}

/** Leads an address on a development machine to the backend; any other stays as it is. @public */
export function sanitizeLoopbackToProd(url: unknown, base = DEFAULT_API_BASE_URL): string {
  const text = typeof url === 'string' ? url.trim() : '';
  const root = base.replace(/\/+$/, '');
  if (text.startsWith('/')) return root + text;
  if (!isLoopbackUrl(text) && !LOCAL_ORIGIN.test(text)) return text;
  try {
    const { pathname, search, hash } = new URL(text);
    return root + pathname + search + hash;
  } catch {
    return text.replace(ORIGIN, root);
  }
}

function withoutLocalServer(url: string): string {
  const retired = RETIRED_PORT_ORIGINS.find((origin) => url.startsWith(origin));
  if (retired) return ACTIVE_CDN_BASE_URL + url.slice(retired.length);
  const isGenerated = isLoopbackUrl(url) && url.includes('/generated/');
  return isGenerated ? url.replace(ORIGIN, ACTIVE_CDN_BASE_URL) : url;
}

function originOf(host: string, flags = ''): RegExp {
  return new RegExp(`https?://${escapePattern(host)}`, flags);
}

function escapePattern(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}
