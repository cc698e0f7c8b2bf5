import { ALIAS_APP_ID_MAP } from '@/kernel/apps/app-aliases';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { withoutTwins } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';

const SHELF = 'shelf.starter.';

/** Where the server has none of its own, the starter apps fill up the featured list. */
export function mergeWithStarterApps(
  list: readonly CatalogApp[],
  starters = getStarterApps(),
): CatalogApp[] {
  return withoutTwins([...list, ...starters]);
}

/** The catalog still names some apps as they were called on the shelf that came with the app. */
export function underPresentId(app: CatalogApp): CatalogApp {
  if (!app.appId.startsWith(SHELF)) return app;
  const name = app.appId.slice(SHELF.length);
  return { ...app, appId: ALIAS_APP_ID_MAP.get(name) ?? `app_${name}` };
}

/** The apps that hold the words; all of them when none does. */
export function filterAppsByQuery(list: readonly CatalogApp[], query = ''): CatalogApp[] {
  const needle = query.trim().toLowerCase();
  const hits = list.filter(({ title, subtitle, kindLabel, domainLabel, appId }) =>
    [title, subtitle, kindLabel, domainLabel, appId].join(' ').toLowerCase().includes(needle),
  );
  return hits.length > 0 ? hits : [...list];
}
