/*
 * Fetches the pieces and apps that Home shows, and lays such live rows over a list the caller
 * already has. Both kinds share the same two helpers and differ only in their key: id for pieces,
 * appId for apps. A failed request and a reply without usable rows both become null, and the
 * overlay then keeps the base list.
 */
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import type { CatalogScope } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { fetchDiscoverFeed } from '@/kernel/bff/discover/feed';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { textOf } from '@/kernel/net/fields';

type Rows<T> = readonly T[] | null | undefined;
type ListOptions = Parameters<typeof listCatalogApps>[1];

const MOST_ROWS = 16;

/** The first rows that have an id of their own and a title; null for none. */
export function compactFeed<T extends object>(rows: Rows<T>): T[] | null {
  return compact(rows, 'id');
}

export function compactApps<T extends object>(rows: Rows<T>): T[] | null {
  return compact(rows, 'appId');
}

/** A channel's pieces, as many as Home has use for. Never fails. */
export async function fetchHomeFeed(channel: string): Promise<DiscoverItem[] | null> {
  return compactFeed(await fetchDiscoverFeed(channel).catch(() => null));
}

export async function fetchHomeApps(
  scope: CatalogScope,
  options?: ListOptions,
): Promise<CatalogApp[] | null> {
  return compactApps(await listCatalogApps(scope, options).catch(() => null));
}

export async function fetchHomeLive(channel: string, scope: CatalogScope, options?: ListOptions) {
  // Both requests run at once. Each turns its own rejection into null, so a failed feed still
  // leaves the apps, and the reverse.
  const [feed, apps] = await Promise.all([fetchHomeFeed(channel), fetchHomeApps(scope, options)]);
  return { feed, apps };
}

/** What is new first, then what the others add to it. @public */
export function overlayHomeFeed<T extends object>(base: readonly T[], live: Rows<T>): readonly T[] {
  return overlay(base, live, 'id');
}

/** The same for apps. @public */
export function overlayHomeApps<T extends object>(base: readonly T[], live: Rows<T>): readonly T[] {
  return overlay(base, live, 'appId');
}

function compact<T extends object>(rows: Rows<T>, key: string): T[] | null {
  const kept = new Map<string, T>();
  for (const row of rows ?? []) {
    // Counts kept rows, not rows read, so a row without a title does not use up one of the 16
    // places.
    if (kept.size === MOST_ROWS) break;
    const id = textOf(row, key);
    // Of several rows with the same key the first wins and keeps its position.
    if (id && textOf(row, 'title') && !kept.has(id)) kept.set(id, row);
  }
  return kept.size > 0 ? [...kept.values()] : null;
}

function overlay<T extends object>(base: readonly T[], live: Rows<T>, key: string): readonly T[] {
  const first = compact(live, key);
  // The base comes back as the same array, with its own duplicates still in it.
  if (!first) return base;
  const known = new Set(first.map((row) => textOf(row, key)));
  const added = base.filter((row) => {
    const id = textOf(row, key);
    // A base row without a key cannot be compared, so it stays. Live a, b over base b, c, c gives
    // a, b, c.
    if (id && known.has(id)) return false;
    known.add(id);
    return true;
  });
  return [...first, ...added];
}
