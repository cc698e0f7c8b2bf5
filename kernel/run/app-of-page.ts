import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { isAllowedHostUrl } from '@/kernel/apps/page/navigation-rule';
import { OFFICIAL_CDN_URL_MAP } from '@/kernel/apps/page/official-pages';
import { sanitizeExternalRunUrl } from '@/kernel/apps/page/run-page-url';
import { getAppEnv } from '@/kernel/env/app-env';
import { isCatalogAppId } from '@/kernel/env/app-id';
import { parseUrl } from '@/kernel/env/url-host';

/** Pages that anybody can have made name their app by their folder, or beside the bare "/run". */
const ID_IN_PATH = /^\/(?:run|apps\/[^/]+)\/([\w.-]+)/;
const ID_FIELDS = ['app_id', 'tenant', 'tenant_id'];

/**
 * As which app a page runs. A link can pair any id with any page, and under another app's id the page would get at all
 * that this app keeps.
 */
export function appOfPage(appId: string, address: string): string {
  const url = sanitizeExternalRunUrl(address);
  const named = idInAddress(url);
  if (!named || !isCatalogAppId(named) || isSameApp(named, appId)) return appId;
  // Some official apps share a page.
  const own = OFFICIAL_CDN_URL_MAP.get(appId);
  const isOwn = own !== undefined && idInAddress(own) === named;
  return isOwn || !isAllowedHostUrl(url, getAppEnv().allowedRunHosts) ? appId : named;
}

function idInAddress(address: string): string | null {
  const url = parseUrl(address);
  if (!url) return null;
  const path = decode(url.pathname).replace(/\/{2,}/g, '/');
  const field = ID_FIELDS.map((name) => url.searchParams.get(name)).find(Boolean);
  return ID_IN_PATH.exec(path)?.[1] ?? (/^\/run\/?$/.test(path) && field ? field : null);
}

/** An app that was made on request is known by its job as well. */
function isSameApp(one: string, other: string): boolean {
  const [a, b] = [one, other].map((id) =>
    normalizeRunnableAppId(id).replace(/^(?:job_|app_|daraz_)+/, ''),
  );
  return a === b;
}

function decode(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}
