import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { createCell } from '@/kernel/signals/cell';

/**
 * Which apps the account has starred and which no longer, as far as the server has told. For apps that stand in none
 * of its lists: those that come with this app, and single ones that were asked for by their id.
 */
export const starMarks = createCell<ReadonlyMap<string, boolean>>(new Map());

export function markStar(appId: string, favorite: boolean): void {
  starMarks.set(new Map([...starMarks.get(), [appId, favorite]]));
}

/** All that are starred now. */
export function markStarred(apps: readonly CatalogApp[]): void {
  const before = [...starMarks.get().keys()].map((appId) => [appId, false] as const);
  starMarks.set(new Map([...before, ...apps.map(({ appId }) => [appId, true] as const)]));
}

export function withStarMark(app: CatalogApp): CatalogApp {
  const favorite = starMarks.get().get(app.appId) ?? app.favorite;
  return favorite === app.favorite ? app : { ...app, favorite };
}
