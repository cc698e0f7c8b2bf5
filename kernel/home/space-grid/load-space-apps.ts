import { getCachedCatalogApps, listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { isRunnable } from '@/kernel/apps/runnable';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';

type Apps = readonly CatalogApp[];

/** Without a request; null for none. */
export function cachedSpaceApps(): Apps | null {
  return runnable(getCachedCatalogApps() ?? []);
}

/** What is featured, else what an account has of its own. Null for none; never fails. */
export async function loadSpaceApps(signedIn: boolean): Promise<Apps | null> {
  const featured = runnable(await listCatalogApps('featured'));
  if (featured || !signedIn) return featured;
  for (const scope of ['mine', 'recent', 'pinned'] as const) {
    const own = runnable(await listCatalogApps(scope));
    if (own) return own;
  }
  return null;
}

function runnable(apps: Apps): Apps | null {
  const found = apps.filter(isRunnable);
  return found.length > 0 ? found : null;
}
