import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { withoutTwins } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';

/** Where the server has none of its own, the starter apps fill up the featured list. */
export function mergeWithStarterApps(list: readonly CatalogApp[]): CatalogApp[] {
  const own = list.filter(({ appId }) => !appId.startsWith('shelf.starter.'));
  return withoutTwins([...own, ...getStarterApps()]);
}

/** The apps that hold the words; all of them when none does. */
export function filterAppsByQuery(list: readonly CatalogApp[], query = ''): CatalogApp[] {
  const needle = query.trim().toLowerCase();
  const hits = list.filter(({ title, subtitle, kindLabel, domainLabel, appId }) =>
    [title, subtitle, kindLabel, domainLabel, appId].join(' ').toLowerCase().includes(needle),
  );
  return hits.length > 0 ? hits : [...list];
}
