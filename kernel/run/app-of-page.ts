import { getCatalogApp } from '@/kernel/apps/catalog/catalog';
import { isAllowedHostUrl } from '@/kernel/apps/page/navigation-rule';
import { appNamedBy, isPageOf, isSamePlace } from '@/kernel/apps/page/page-app';
import { fetchCreationJob } from '@/kernel/bff/creation/jobs-api';
import { getAppEnv } from '@/kernel/env/app-env';
import { isCatalogAppId, TRIAL_APP_ID } from '@/kernel/env/app-id';

/**
 * As which app a page runs. A link can pair any id with any page, and under an app's id the page gets at all that the
 * app keeps: so it needs an address that names the app, or the word of the platform that this is the app's page. Every
 * other page runs as nobody's.
 */
export async function appOfPage(appId: string, url: string): Promise<string> {
  // Nothing is loaded from there: the app shows a page of its own.
  if (!isAllowedHostUrl(url, getAppEnv().allowedRunHosts)) return appId;
  if (isPageOf(appId, url) || (isCatalogAppId(appId) && (await isGivenPage(appId, url)))) {
    return appId;
  }
  return appNamedBy(url) ?? TRIAL_APP_ID;
}

/** Whether the catalog, or the job that has made the app, gives it this page. */
async function isGivenPage(appId: string, url: string): Promise<boolean> {
  if (appId === TRIAL_APP_ID) return false;
  const [listed, job] = await Promise.all([getCatalogApp(appId), fetchCreationJob(appId)]);
  const pages = [listed?.appId === appId && listed.cdnUrl, job?.mediaUrl, job?.openUrl];
  return pages.some((page) => page && isSamePlace(page, url));
}
