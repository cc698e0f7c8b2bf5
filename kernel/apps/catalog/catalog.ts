import {
  askCatalogApps,
  CATALOG_SCOPES,
  type CatalogScope,
  type FavoritePreference,
  fetchCatalogApp,
  postNewMicroApp,
  sendFavorite,
} from '@/kernel/bff/catalog/catalog-api';
import { type CatalogApp, readCatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import {
  cachedList,
  catalogKey,
  correctLists,
  dropAccountLists,
  isFreshList,
  keepSnapshot,
  ownerOf,
  readSnapshot,
  rememberList,
} from './catalog-cache';
import { filterAppsByQuery, mergeWithStarterApps } from './merge-starters';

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

export const getCatalogApp = fetchCatalogApp;
export const createAndPublishMicroApp = postNewMicroApp;

/** Null unless the server has confirmed it. The lists that are remembered follow. */
export async function setFavorite(
  appId: string,
  favorite: boolean,
): Promise<FavoritePreference | null> {
  const kept = await sendFavorite(appId, favorite);
  if (kept) correctLists(kept.appId, { favorite: kept.favorite, pinned: kept.pinned });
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
  const [owner = '', rest = ''] = [key.slice(0, key.indexOf(' ')), key.slice(key.indexOf(' ') + 1)];
  const scope = rest.slice(0, rest.indexOf(':::')) as CatalogScope;
  const query = rest.slice(rest.indexOf(':::') + 3);
  const isFeatured = scope === 'featured';
  const known = cachedList(key);

  const result = await askCatalogApps(scope, query.trim());
  if (ownerOf(scope) !== owner) return [];
  const fill = (list: Apps) =>
    isFeatured ? filterAppsByQuery(mergeWithStarterApps(list), query) : list;
  if (!result.ok) {
    const fallback = known ?? (isFeatured ? fill([]) : null);
    if (fallback?.length) rememberList(key, fallback);
    return fallback;
  }
  const list = fill(result.value);
  if (list.length === 0) return list;
  rememberList(key, list);
  if (isFeatured && query === '') keepSnapshot(list);
  return list;
});

function isQuery(text: unknown): boolean {
  return typeof text === 'string' && text.length <= LONGEST_QUERY && !/[\n\r]/.test(text);
}
