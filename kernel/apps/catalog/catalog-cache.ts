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

/** By scope, search and, where the scope belongs to an account, whose it is. */
const entries = new Map<string, Entry>();

export function catalogKey(scope: CatalogScope, query = ''): string {
  return `${ownerOf(scope)} ${scope}:::${query}`;
}

export function ownerOf(scope: CatalogScope): SessionIdentityKey | 'all' {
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

/** What holds of one app now, in every list that shows it. */
export function correctLists(appId: string, change: Partial<CatalogApp>): void {
  for (const entry of entries.values()) {
    entry.list = entry.list.map((app) => (app.appId === appId ? { ...app, ...change } : app));
  }
}

/** An account that leaves takes its lists along. */
export function dropAccountLists(): void {
  for (const key of entries.keys()) if (!key.startsWith('all ')) entries.delete(key);
}

/** For the next start, which may find no server. */
export function keepSnapshot(list: readonly CatalogApp[]): void {
  void setKv(SNAPSHOT_KEY, JSON.stringify(list));
}

export async function readSnapshot(): Promise<unknown[]> {
  const stored = parseJson(await getKv(SNAPSHOT_KEY));
  return Array.isArray(stored) ? stored : [];
}
