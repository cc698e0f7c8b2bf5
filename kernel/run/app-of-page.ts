import { getCatalogApp } from '@/kernel/apps/catalog/catalog';
import { isAllowedHostUrl } from '@/kernel/apps/page/navigation-rule';
import { appNamedBy, isPageOf, isSamePlace } from '@/kernel/apps/page/page-app';
import { fetchCreationJob } from '@/kernel/bff/creation/jobs-api';
import { getAppEnv } from '@/kernel/env/app-env';
import { isCatalogAppId, TRIAL_APP_ID } from '@/kernel/env/app-id';

/**
 * The id of the app that a page may run as. A link can combine any id with any page, and the id gives access to all
 * data of that app. So the page's address must name the app, or the platform must confirm that the page belongs to it.
 * Any other page runs under an id that belongs to no app.
 */
export async function appOfPage(appId: string, url: string): Promise<string> {
  // This address will not be loaded: the app shows its own page instead.
  if (!isAllowedHostUrl(url, getAppEnv().allowedRunHosts)) return appId;
  if (isPageOf(appId, url) || (isCatalogAppId(appId) && (await isGivenPage(appId, url)))) {
    return appId;
  }
  return appNamedBy(url) ?? TRIAL_APP_ID;
}

/** Whether the platform says that this page belongs to the app, in the catalog or in the job that made the app. */
async function isGivenPage(appId: string, url: string): Promise<boolean> {
  if (appId === TRIAL_APP_ID) return false;
  const [listed, job] = await Promise.all([getCatalogApp(appId), fetchCreationJob(appId)]);
  const pages = [listed?.appId === appId && listed.cdnUrl, job?.mediaUrl, job?.openUrl];
  return pages.some((page) => page && isSamePlace(page, url));
}
