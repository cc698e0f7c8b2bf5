import { getCachedCatalogApps, getCatalogApp } from '@/kernel/apps/catalog/catalog';
import { resolveAppLaunchMeta } from '@/kernel/apps/launch-texts';
import { DEFAULT_STARTER_APPS } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { fetchCreationJob } from '@/kernel/bff/creation/jobs-api';

/** Whether the app was made on request. Then its creation job is asked about it, since the catalog may not list it. */
export function isForgedId(appId: string): boolean {
  return /^(?:job_|daraz_|app_daraz_)/.test(appId);
}

export function isOffered(app: CatalogApp | null | undefined): app is CatalogApp {
  return app?.availability === 'available';
}

/** What the device already knows of an app, if the catalog offers it. */
export function knownCatalogRecord(appId: string): CatalogApp | null {
  const isThisApp = (app: CatalogApp) => app.appId === appId && isOffered(app);
  return DEFAULT_STARTER_APPS.find(isThisApp) ?? getCachedCatalogApps()?.find(isThisApp) ?? null;
}

/** What can be said of an app; null for one that the catalog does not offer. Never fails. */
export async function loadCatalog(appId: string): Promise<CatalogApp | null> {
  const app = await readCatalogRecord(appId);
  return isOffered(app) ? app : null;
}

/** Like `loadCatalog`, but also finds apps that are listed without being offered. */
export async function readCatalogRecord(appId: string): Promise<CatalogApp | null> {
  const known = knownCatalogRecord(appId);
  if (known) return known;
  if (isForgedId(appId)) return describeForgedApp(appId);
  const app = await getCatalogApp(appId);
  return app?.appId === appId ? app : null;
}

async function describeForgedApp(appId: string): Promise<CatalogApp> {
  const job = await fetchCreationJob(appId.replace(/^job_/, '').replace(/^daraz_/, ''));
  const words = resolveAppLaunchMeta();
  return {
    appId,
    title: job?.title ?? words.defaultTitle,
    subtitle: job?.summary ?? words.defaultSubtitle,
    iconUrl: '',
    kindLabel: words.kindLabel,
    domainLabel: words.domainLabel,
    favorite: false,
    pinned: false,
    availability: 'available',
    ...(job?.mediaUrl && { cdnUrl: job.mediaUrl }),
  };
}
