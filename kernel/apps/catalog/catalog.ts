import {
  askCatalogApps,
  CATALOG_SCOPES,
  type CatalogScope,
  type FavoritePreference,
  fetchCatalogApp,
  type NewMicroApp,
  postNewMicroApp,
  sendFavorite,
  withoutTwins,
} from '@/kernel/bff/catalog/catalog-api';
import { type CatalogApp, readCatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import {
  cachedList,
  catalogKey,
  dropAccountLists,
  isFreshList,
  keepSnapshot,
  noteFavorite,
  ownerOf,
  partsOfKey,
  readSnapshot,
  rememberList,
} from './catalog-cache';
import { filterAppsByQuery, mergeWithStarterApps, underPresentId } from './merge-starters';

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
  prepare();
  if (scope !== 'featured' && !(await isSignedInSettled())) return [];
  const key = catalogKey(scope, q);
  if (!forceRefresh && !q.trim() && isFreshList(key)) return cachedList(key);
  return readShared(key);
}

export async function listCatalogApps(scope?: CatalogScope, options?: ListOptions): Promise<Apps> {
  return (await fetchCatalogApps(scope, options)) ?? [];
}

/** What is known of a scope, however old. */
export function getCachedCatalogApps(scope: CatalogScope = 'featured'): Apps | null {
  prepare();
  return cachedList(catalogKey(scope));
}

export async function getCatalogApp(appId: string): Promise<CatalogApp | null> {
  const app = await fetchCatalogApp(appId);
  return app && underPresentId(app);
}

export async function createAndPublishMicroApp(input: NewMicroApp): Promise<CatalogApp | null> {
  const app = await postNewMicroApp(input);
  return app && underPresentId(app);
}

/** Null unless the server has confirmed it. The lists that are remembered follow. */
export async function setFavorite(
  appId: string,
  favorite: boolean,
): Promise<FavoritePreference | null> {
  const kept = await sendFavorite(appId, favorite);
  if (kept) noteFavorite(kept.appId, kept.favorite);
  return kept;
}

/** At the first question, not when the app starts: by then its language is known. */
const prepare = createOnce(() => {
  subscribeAccountChange(dropAccountLists);
  const featured = catalogKey('featured');
  const seeded = mergeWithStarterApps([]);
  rememberList(featured, seeded);
  void readSnapshot().then((stored) => {
    const known = stored.map(readCatalogApp).filter((app) => app !== null);
    if (known.length > 0 && cachedList(featured) === seeded) {
      rememberList(featured, mergeWithStarterApps(known));
    }
  });
});

/** Whoever asks for the same list meanwhile gets the same answer. An account's lists are its own by their key. */
const readShared = createKeyedSingleFlight(async (key: string): Promise<Apps | null> => {
  const [owner, scope, query] = partsOfKey(key);
  const isFeatured = scope === 'featured';
  const result = await askCatalogApps(scope, query.trim());
  if (ownerOf(scope) !== owner) return [];
  const fill = (list: Apps) =>
    isFeatured ? filterAppsByQuery(mergeWithStarterApps(list), query) : list;
  if (!result.ok) {
    const known = cachedList(key) ?? (isFeatured ? fill([]) : null);
    if (known) rememberList(key, known);
    return known;
  }
  const told = withoutTwins(result.value.map(underPresentId));
  const list = fill(told);
  rememberList(key, list);
  if (isFeatured && query === '') keepSnapshot(told);
  return list;
});

function isQuery(text: unknown): boolean {
  return typeof text === 'string' && text.length <= LONGEST_QUERY && !/[\n\r]/.test(text);
}
