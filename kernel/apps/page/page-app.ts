import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { isCatalogAppId } from '@/kernel/env/app-id';
import { normalizeR2CdnUrl } from '@/kernel/env/asset-url';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { parseUrl } from '@/kernel/env/url-host';
import { isForgedId, knownCatalogRecord } from './catalog-record';
import { OFFICIAL_CDN_URL_MAP } from './official-pages';
import { runBase, sanitizeExternalRunUrl } from './run-page-url';

const ID_FIELDS = ['app_id', 'tenant', 'tenant_id'];
/** A dot, a slash or a percent sign that only the host decodes could lead out of the folder that is seen here. */
const HIDDEN_WAY = /%(?:2e|2f|5c|25)/i;

export function hidesWay({ pathname }: URL): boolean {
  return HIDDEN_WAY.test(pathname);
}

/**
 * The app whose page the address is, by the folders that the platform alone fills. Null for every other page: anybody
 * may have made it, and its address may say anything.
 */
export function appNamedBy(address: string): string | null {
  const url = parseUrl(address);
  if (!url || hidesWay(url)) return null;
  const place = url.origin + url.pathname;
  const { officialApps, officialFormats } = platformHosts;
  const id =
    idOfRunPage(place, url.searchParams) ??
    partBehind(place, `${officialApps}/apps/`, 1) ??
    partBehind(place, `${officialFormats}/official/`, 1);
  return id && isCatalogAppId(id) ? id : null;
}

/** An app that was made on request goes by two ids: its own, and that of its job. */
function isSameApp(appId: string, other: string): boolean {
  const [one = '', two = ''] = [appId, other].map(normalizeRunnableAppId);
  return one === two || (isForgedId(one) && withoutPrefix(one) === withoutPrefix(two));
}

/** Whether the address is the app's own page, as far as this device can tell. */
export function isPageOf(appId: string, address: string): boolean {
  const named = appNamedBy(address);
  if (named && isSameApp(appId, named)) return true;
  const known = [OFFICIAL_CDN_URL_MAP.get(appId), knownCatalogRecord(appId)?.cdnUrl];
  return known.some((page) => page !== undefined && isSamePlace(page, address));
}

/** Whether the platform itself has made the page. */
export function isOfficialPage(address: string): boolean {
  return [...OFFICIAL_CDN_URL_MAP.values()].some((page) => isSamePlace(page, address));
}

/** Whether an address still belongs to the app that runs by these pages. One host serves the pages of many. */
export function isPartOfApp(address: string, appId: string, pages: readonly string[]): boolean {
  const named = appNamedBy(address);
  if (named) return isSameApp(appId, named) || pages.some((page) => appNamedBy(page) === named);
  return pages.some((page) => isSamePlace(page, address) || isBeside(page, address));
}

/** Whether two addresses lead to the same page. Their queries may differ. */
export function isSamePlace(one: string, other: string): boolean {
  const [a, b] = [one, other].map((text) =>
    parseUrl(sanitizeExternalRunUrl(normalizeR2CdnUrl(text))),
  );
  return !!a && a.origin === b?.origin && a.pathname === b.pathname;
}

function isBeside(page: string, address: string): boolean {
  const [shown, next] = [page, address].map(parseUrl);
  if (!shown || !next || shown.origin !== next.origin || hidesWay(next)) {
    return false;
  }
  const folder = shown.pathname.slice(0, shown.pathname.lastIndexOf('/') + 1);
  // A folder at the top level of a host may hold pages of several people, so only a deeper one counts as the app's own.
  return folder.split('/').length > 3 && next.pathname.startsWith(folder);
}

function idOfRunPage(place: string, query: URLSearchParams): string | null {
  const isRunPage = place === `${runBase()}/run` || place.startsWith(`${runBase()}/run/`);
  if (!isRunPage) return null;
  const told = [
    partBehind(place, `${runBase()}/run/`, 0),
    ...ID_FIELDS.map((name) => query.get(name)).filter((id) => id && isCatalogAppId(id)),
  ].filter(Boolean);
  // The address names two different apps. Nobody knows which one the host would show, so neither counts.
  return new Set(told).size === 1 ? (told[0] ?? null) : null;
}

function partBehind(place: string, start: string, at: number): string | null {
  return (place.startsWith(start) && place.slice(start.length).split('/')[at]) || null;
}

function withoutPrefix(appId: string): string {
  return appId.replace(/^(?:job_|app_|daraz_)+/, '');
}
