import { isOffered, knownCatalogRecord } from '@/kernel/apps/page/catalog-record';
import { OFFICIAL_CDN_URL_MAP } from '@/kernel/apps/page/official-pages';
import { getMicroAppCachedHtml } from '@/kernel/apps/page/page-cache';
import { fetchCreationJob } from '@/kernel/bff/creation/jobs-api';
import { isCatalogAppId } from '@/kernel/env/app-id';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { DEFAULT_API_BASE_URL } from '@/kernel/env/resolve-endpoints';
import { hostOf } from '@/kernel/env/url-host';
import { soon } from '@/kernel/signals/soon';
import { normalizeRunnableAppId, UNRUNNABLE_PLACEHOLDER_IDS } from './app-aliases';
import { getCachedCatalogApps, getCatalogApp, listCatalogApps } from './catalog/catalog';
import { DEFAULT_STARTER_APP_ID } from './starter/starter-app-ids';
import { DEFAULT_STARTER_APPS } from './starter/starter-apps';

type Text = string | null | undefined;

/** An app as the run screen is opened with it. */
export interface RunnableApp {
  appId: string;
  title?: Text;
  iconUrl?: Text;
  /** Its page. */
  cdnUrl?: Text;
  /** It is still being made. */
  forging?: boolean;
}

/**
 * How long a tap waits for the services, which are asked at the same time. A later answer is dropped, and the run
 * screen looks the app up itself.
 */
const PATIENCE_MS = 800;
/**
 * Ids of apps that were made on request. All other ids belong to apps of the run host, which signs their users in
 * itself.
 */
const MADE_ID = /^(?:app_|job_|daraz_)/;
const WEB_ADDRESS = /^https?:\/\//;

/**
 * Finds what is needed to open an app, from the device where that is enough. An app that nobody knows is opened by its
 * id alone.
 */
export async function resolveRunnableApp(
  candidate: string,
  title?: Text,
  pageUrl?: Text,
): Promise<RunnableApp> {
  const appId = normalizeRunnableAppId(candidate);
  if (UNRUNNABLE_PLACEHOLDER_IDS.has(appId)) return resolveFeaturedApp();

  const page = readOwnPage(pageUrl) ?? OFFICIAL_CDN_URL_MAP.get(appId);
  const known = knownCatalogRecord(appId);
  if (page) return { appId, cdnUrl: page, title: title || known?.title, iconUrl: known?.iconUrl };
  if (known?.cdnUrl) return known;

  const isMade = MADE_ID.test(appId);
  // A page in the cache proves that the app is finished. Its address is not passed on, since it may have come from a
  // link: the run looks it up.
  if (isMade && (await getMicroAppCachedHtml(appId))) return { appId, title };

  const making = isMade ? soon(fetchCreationJob(appId), PATIENCE_MS) : null;
  const listed = known ?? (await soon(getCatalogApp(appId), PATIENCE_MS));
  if (isOffered(listed) && listed.cdnUrl) return listed;

  const job = await making;
  const named = { appId, title: job?.prompt || title };
  if (job?.mediaUrl?.startsWith('http')) return { ...named, cdnUrl: job.mediaUrl };
  return { ...named, forging: job?.status === 'running' || job?.status === 'queued' };
}

/** Always finds an app: the first starter app if nothing is featured. */
export async function resolveFeaturedApp(): Promise<RunnableApp> {
  const apps = (await soon(listCatalogApps(), PATIENCE_MS)) ?? getCachedCatalogApps() ?? [];
  const runnable = apps.find(
    ({ appId, availability }) => availability === 'available' && isCatalogAppId(appId),
  );
  return runnable ?? DEFAULT_STARTER_APPS[0] ?? { appId: DEFAULT_STARTER_APP_ID };
}

/**
 * An address of the run host doesn't say which app's page it will show. That is decided when the run begins, so such an
 * address is not passed on.
 */
function readOwnPage(address: Text): string | undefined {
  const page = address?.trim() ?? '';
  const runPages = [
    `${platformHosts.cdn}/run`,
    `${hostOf(DEFAULT_API_BASE_URL)}/run`,
    '/run?tenant=',
  ];
  return WEB_ADDRESS.test(page) && !runPages.some((part) => page.includes(part)) ? page : undefined;
}
