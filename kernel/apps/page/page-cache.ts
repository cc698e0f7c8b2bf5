import { getAppEnv } from '@/kernel/env/app-env';
import { normalizeR2CdnUrl } from '@/kernel/env/asset-url';
import { textOf, withoutNone } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { asNumber, isRecord } from '@/kernel/net/values';
import { msSince } from '@/kernel/signals/elapsed';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { createOnce } from '@/kernel/signals/single-flight';
import { deleteKv, getKv, listKv, setKv } from '@/kernel/storage/kv-store';
import { PAGE_COPIES } from '@/kernel/workspace/stored-records';
import { isAllowedHostUrl } from './navigation-rule';
import { isPartOfApp, isSamePlace } from './page-app';
import { plainFetch } from './plain-fetch';

/** The page of an app as it was when it last ran. All accounts share it: it is fetched as nobody. */
interface MicroAppCacheEntry {
  appId: string;
  url: string;
  html: string;
  cachedAt: number;
  etag?: string;
}

export const MICROAPP_CACHE_TTL_MS = 1_800_000;

const FETCH_TIMEOUT_MS = 8000;
const ALWAYS_FRESH = { 'Cache-Control': 'no-cache', Pragma: 'no-cache' };
const BYPASS = /(?:nocache|dev|refresh|refine)=(?:1|true)|cache=(?:0|false)/i;

const memory = new Map<string, MicroAppCacheEntry>();

/**
 * The page, if it is in memory. If an address is given, a copy from any other place is ignored: a link may have loaded
 * a page of its own under this app's name.
 */
export function getMicroAppMemoryCachedHtml(
  appId: string,
  bypass = false,
  address?: string,
): string | null {
  const entry = bypass ? undefined : memory.get(appId.trim());
  return entry && isUsable(entry, address) ? entry.html : null;
}

/** Like `getMicroAppMemoryCachedHtml`, but also looks into the device's storage. */
export async function getMicroAppCachedHtml(
  appId: string,
  bypass = false,
  address?: string,
): Promise<Pick<MicroAppCacheEntry, 'html' | 'url' | 'cachedAt'> | null> {
  const id = appId.trim();
  if (!id || bypass) return null;
  const entry = memory.get(id) ?? (await readEntry(id));
  if (!entry || !isUsable(entry, address)) return null;
  const { html, url, cachedAt } = entry;
  return { html, url, cachedAt };
}

export function setMicroAppCachedHtml(
  appId: string,
  url: string,
  html: string,
  etag?: string | null,
): void {
  const id = appId.trim();
  const page = html.trim();
  if (!id || !page) return;
  const entry = withoutNone({ appId: id, url: url.trim(), html: page, cachedAt: Date.now(), etag });
  memory.set(id, entry);
  void store(id, entry);
}

/**
 * If there is no room for the copy, the old copy is deleted as well: the space is needed for what the user has entered.
 */
async function store(appId: string, entry: MicroAppCacheEntry): Promise<void> {
  runWhenIdle(dropOldPages);
  if (!(await setKv(keyOf(appId), JSON.stringify(entry)))) void deleteKv(keyOf(appId));
}

/** Runs once after each start of Orvanta: copies stored since then are still new. */
const dropOldPages = createOnce(async () => {
  const stored = (await listKv()).filter((key) => key.startsWith(PAGE_COPIES));
  for (const key of stored) {
    const entry = await readEntry(key.slice(PAGE_COPIES.length));
    if (entry && isOld(entry)) clearMicroAppCache(entry.appId);
  }
});

export function clearMicroAppCache(appId: string): void {
  const id = appId.trim();
  memory.delete(id);
  void deleteKv(keyOf(id));
}

/** The page as it is now, which is kept for the next run. Null for one that no app may be loaded from. */
export async function fetchAndCacheMicroAppHtml(
  appId: string,
  address: string,
  timeoutMs = FETCH_TIMEOUT_MS,
): Promise<string | null> {
  const url = normalizeR2CdnUrl(address);
  if (!url || !isPageAddress(url)) return null;
  const stamped = `${url}${url.includes('?') ? '&' : '?'}_ts=${Date.now()}`;
  const answer = await plainFetch(stamped, timeoutMs, ALWAYS_FRESH).catch(() => null);
  if (!answer || answer.status < 200 || answer.status > 299) return null;
  // The host may have redirected the request to a host that is not allowed, or to another app's page.
  const isOwn = isPageAddress(answer.address) && isPartOfApp(answer.address, appId, [url]);
  if (!isOwn || !isPage(answer.text)) return null;
  setMicroAppCachedHtml(appId, url, answer.text, answer.headers.get('etag'));
  return answer.text;
}

/** Whether the address asks for the page as it is now. */
export function isDevBypassCache(address: string | null | undefined): boolean {
  return BYPASS.test(address ?? '');
}

async function readEntry(appId: string): Promise<MicroAppCacheEntry | null> {
  const stored = parseJson(await getKv(keyOf(appId)));
  const html = textOf(stored, 'html');
  const cachedAt = isRecord(stored) ? asNumber(stored.cachedAt) : null;
  // What was fetched meanwhile is newer.
  const newer = memory.get(appId);
  if (newer || !html || cachedAt === null) return newer ?? null;
  const entry = { appId, url: textOf(stored, 'url') ?? '', html, cachedAt };
  memory.set(appId, entry);
  return entry;
}

function isUsable({ html, url, cachedAt }: MicroAppCacheEntry, address?: string): boolean {
  return !isOld({ cachedAt }) && html !== '' && (!address || isSamePlace(address, url));
}

function isOld({ cachedAt }: Pick<MicroAppCacheEntry, 'cachedAt'>): boolean {
  return msSince(cachedAt) >= MICROAPP_CACHE_TTL_MS;
}

function isPageAddress(address: string): boolean {
  return /^https?:\/\//i.test(address) && isAllowedHostUrl(address, getAppEnv().allowedRunHosts);
}

function isPage(text: string): boolean {
  return text.includes('<html') && text.includes('</html>');
}

function keyOf(appId: string): string {
  return PAGE_COPIES + appId;
}
