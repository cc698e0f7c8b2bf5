import {
  CATALOG_SCOPES,
  type CatalogScope,
  type FavoritePreference,
  fetchCatalogApp,
  type NewMicroApp,
  postNewMicroApp,
  sendFavorite,
} from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { Result } from '@/kernel/net/result';
import { isSignedIn } from '@/kernel/session/session-settle';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { catalogApps, loadApps, noteApp, noteFavorite, noteOwnApp } from './catalog-lists';
import { underPresentId } from './merge-starters';

type Apps = readonly CatalogApp[];

interface ListOptions {
  /** A search. */
  q?: string;
  forceRefresh?: boolean;
}

const LONGEST_QUERY = 128;

/** The apps of a scope; null when they could not be read and none are known. Never fails. */
export async function fetchCatalogApps(
  scope: CatalogScope = 'featured',
  { q = '', forceRefresh = false }: ListOptions = {},
): Promise<Apps | null> {
  if (!CATALOG_SCOPES.includes(scope) || !isQuery(q)) return [];
  const answer = await loadApps(scope, q, forceRefresh || q.trim() !== '');
  if (scope === 'featured') return catalogApps(scope, q).get();
  if (answer.ok) return answer.value;
  // A guest has no lists of their own. And if the account changed during the request, the next account's list must not
  // go to this caller.
  const isTheirs = isSignedIn() && answer.failure.reason !== 'cancelled';
  return isTheirs ? catalogApps(scope, q).get() : [];
}

export async function listCatalogApps(scope?: CatalogScope, options?: ListOptions): Promise<Apps> {
  return (await fetchCatalogApps(scope, options)) ?? [];
}

/** What is known of a scope, however old. */
export function getCachedCatalogApps(scope: CatalogScope = 'featured'): Apps | null {
  return catalogApps(scope).get();
}

export async function getCatalogApp(appId: string): Promise<CatalogApp | null> {
  const app = await fetchCatalogApp(appId);
  return app && underPresentId(app);
}

/** Reads an app that may have changed, and updates it in all remembered lists. */
export async function rereadCatalogApp(appId: string): Promise<CatalogApp | null> {
  const bucket = workspaceCacheBucket();
  const app = await getCatalogApp(appId);
  if (!app || !stillCurrentWorkspace(bucket)) return null;
  noteApp(app);
  return app;
}

/** Costs credits: call it through `spendOnce`, which provides the key that keeps the server from charging twice. */
export async function createAndPublishMicroApp(
  input: NewMicroApp,
  idempotencyKey: string,
): Promise<Result<CatalogApp>> {
  const answer = await postNewMicroApp(input, idempotencyKey);
  noteOwnApp();
  return answer.ok ? { ok: true, value: underPresentId(answer.value) } : answer;
}

/** Null unless the server has confirmed it. The lists that are remembered follow. */
export async function setFavorite(
  appId: string,
  favorite: boolean,
): Promise<FavoritePreference | null> {
  const bucket = workspaceCacheBucket();
  const kept = await sendFavorite(appId, favorite);
  // The next account has stars of its own.
  if (kept && stillCurrentWorkspace(bucket)) noteFavorite(kept.appId, kept.favorite);
  return kept;
}

function isQuery(text: unknown): boolean {
  return typeof text === 'string' && text.length <= LONGEST_QUERY && !/[\n\r]/.test(text);
}
