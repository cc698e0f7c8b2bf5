import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { soon } from '@/kernel/signals/soon';
import { isTestApp, titleKey } from './select-picks';

/** How long to wait for the catalog. Short, because the user is waiting for the reply. */
const PATIENCE_MS = 300;

/** The apps to choose from. The starter apps are there in any case. */
export async function loadCandidates(locale: LocaleCode): Promise<readonly CatalogApp[]> {
  const starters = getStarterApps(locale);
  const listed = await soon(listCatalogApps('featured'), PATIENCE_MS);
  if (!listed?.length) return starters;
  const seen = new Set<string>();
  return [...listed, ...starters].filter((app) => {
    const keys = [app.appId, titleKey(app)];
    if (isTestApp(app) || keys.some((key) => seen.has(key))) return false;
    for (const key of keys) seen.add(key);
    return true;
  });
}
