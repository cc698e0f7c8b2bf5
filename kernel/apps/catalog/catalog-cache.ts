import type { CatalogScope } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { parseJson } from '@/kernel/net/parse-json';
import { type SessionIdentityKey, sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { getKv, setKv } from '@/kernel/storage/kv-store';

const SNAPSHOT_KEY = 'orvanta:catalog_snapshot:featured';
const FRESH_MS = 30_000;

interface Entry {
  list: readonly CatalogApp[];
  at: number;
}

type Owner = SessionIdentityKey | 'all';

/** By whose the list is, scope and search. */
const entries = new Map<string, Entry>();

export function catalogKey(scope: CatalogScope, query = ''): string {
  return JSON.stringify([ownerOf(scope), scope, query]);
}

export function partsOfKey(key: string): [owner: Owner, scope: CatalogScope, query: string] {
  return JSON.parse(key);
}

export function ownerOf(scope: CatalogScope): Owner {
  return scope === 'featured' ? 'all' : sessionIdentityKey(readSession());
}

export function cachedList(key: string): readonly CatalogApp[] | null {
  return entries.get(key)?.list ?? null;
}

export function isFreshList(key: string): boolean {
  const entry = entries.get(key);
  return entry !== undefined && Date.now() - entry.at < FRESH_MS;
}

export function rememberList(key: string, list: readonly CatalogApp[]): void {
  entries.set(key, { list, at: Date.now() });
}

/** A star that the server has confirmed, in every list that shows the app. */
export function noteFavorite(appId: string, favorite: boolean): void {
  for (const [key, entry] of entries) {
    const [, scope] = partsOfKey(key);
    entry.list =
      scope === 'favorites' && !favorite
        ? entry.list.filter((app) => app.appId !== appId)
        : entry.list.map((app) => (app.appId === appId ? { ...app, favorite } : app));
    // Only the server knows what to show of a new one.
    if (scope === 'favorites' && favorite) entry.at = 0;
  }
}

/** An account that leaves takes its lists along. */
export function dropAccountLists(): void {
  for (const key of entries.keys()) if (partsOfKey(key)[0] !== 'all') entries.delete(key);
}

/** What the server featured, for the next start, which may find none. */
export function keepSnapshot(list: readonly CatalogApp[]): void {
  void setKv(SNAPSHOT_KEY, JSON.stringify(list));
}

export async function readSnapshot(): Promise<unknown[]> {
  const stored = parseJson(await getKv(SNAPSHOT_KEY));
  return Array.isArray(stored) ? stored : [];
}
