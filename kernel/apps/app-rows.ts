import { catalogApps } from '@/kernel/apps/catalog/catalog-lists';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import { favoriteRows } from './favorites-store';
import { type RecentOpen, recentOpens } from './recent-opens';
import { rowOfApp, type SearchRow } from './search-row';

type Rows = readonly SearchRow[];

const opened = joinSources(recentOpens, catalogApps('featured'), (opens, known) =>
  (opens ?? []).map((open) => rowOfOpen(open, known ?? [])),
);
const others = joinSources(opened, catalogApps('mine'), (recent, mine) => [
  ...recent,
  ...(mine ?? []).map((app) => rowOfApp(app, 'created')),
]);

/**
 * The apps of all three tabs of the search and the favourites: starred, opened lately, made by the user. Each tells
 * whether it is starred, wherever it comes from.
 */
export const appRows: Source<Rows> = joinSources(favoriteRows, others, (favorites, rows) => {
  const starred = (favorites ?? []).filter((row) => row.starred);
  const stars = new Set(starred.map(({ appId }) => appId));
  const shown = rows.map((row) => ({ ...row, starred: stars.has(row.appId) }));
  // An app whose star was taken off is still at hand among the last ones.
  return [...starred, ...shown, ...(favorites ?? []).filter((row) => !row.starred)];
});

function rowOfOpen({ appId, title, iconUrl }: RecentOpen, known: readonly CatalogApp[]): SearchRow {
  const app = known.find((other) => other.appId === appId);
  if (app) return { ...rowOfApp(app, 'recent'), id: `open:${appId}` };
  const icon = iconUrl && { iconUrl };
  const bare = { id: `open:${appId}`, title, subtitle: '', appId, starred: false };
  return { ...bare, bucket: 'recent', ...icon };
}
