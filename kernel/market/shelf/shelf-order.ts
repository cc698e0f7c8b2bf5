import { UNRUNNABLE_PLACEHOLDER_IDS } from '@/kernel/apps/app-aliases';
import { isRunnable } from '@/kernel/apps/runnable';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';

type Apps = readonly CatalogApp[];

/**
 * The apps that a shelf can show, each once: first those that run, then those that are being prepared. Apps that were
 * only ever announced, and those without a name, are none.
 */
export function shelfOrder(apps: Apps, runnableOnly = false): CatalogApp[] {
  const real = apps.filter(
    ({ appId, title }) => title.trim() && !UNRUNNABLE_PLACEHOLDER_IDS.has(appId.trim()),
  );
  const waiting = runnableOnly ? [] : real.filter((app) => !isRunnable(app));
  const ordered = new Map<string, CatalogApp>();
  for (const app of [...real.filter(isRunnable), ...waiting]) {
    if (!ordered.has(app.appId)) ordered.set(app.appId, app);
  }
  return [...ordered.values()];
}
