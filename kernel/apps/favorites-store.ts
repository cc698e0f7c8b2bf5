import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { catalogApps } from '@/kernel/apps/catalog/catalog-lists';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { CATALOG_PAGE_SIZE } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { DEMO_APP_ID, isPublicAppId } from '@/kernel/env/app-id';
import { flagOf, listOf, oneOf, withoutNone } from '@/kernel/net/fields';
import { safeUriOrNull } from '@/kernel/net/safe-uri';
import { isRecord } from '@/kernel/net/values';
import type { Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import { SEARCH_BUCKET_ORDER } from '@/kernel/surfaces/overlay/search-bucket';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { rowOfApp, type SearchRow, withStar } from './search-row';

type Rows = readonly SearchRow[];

interface KeptStar extends SearchRow {
  /**
   * The server has confirmed this star. From then on the server's list decides whether it still holds, since another
   * device may remove it.
   */
  synced?: true;
}

/** What a guest sees in place of favourites. Earlier releases have stored these rows as the user's own. */
export const SHOWCASE_FAVORITE_IDS: readonly string[] = [
  STARTER_APP_IDS.DEEP_WORK_TIMER,
  STARTER_APP_IDS.TICK_LIST,
  STARTER_APP_IDS.TRIP_EXPENSES,
  STARTER_APP_IDS.LINEAGE_BOOK,
];

const PREFIX = 'orvanta.favorites';

const keptStars = createKeptRecord<readonly KeptStar[]>({
  prefix: PREFIX,
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? listOf(stored, [], readRow) : null),
  merge: (account, guest) => [...account, ...guest.filter(({ appId }) => !has(account, appId))],
  former: [PREFIX],
  kind: 'mark',
});

/**
 * The apps that the user has starred, and behind them those whose star was taken off. Null while nothing is known.
 * Whoever shows it calls `loadFavorites` when it opens.
 */
export const favoriteRows: Source<Rows | null> = joinSources(
  keptStars,
  catalogApps('favorites'),
  (kept, listed) => (kept || listed) && joinStars(kept ?? [], listed),
);

/** Never fails: without an answer it is what the device knows. */
export async function loadFavorites(): Promise<Rows> {
  const [kept] = await Promise.all([keptStars.load(), listCatalogApps('favorites')]);
  return favoriteRows.get() ?? kept;
}

/**
 * To be called when somebody presses a star: it remembers the account and what is known of the app at that moment. The
 * function that it returns stores the star, and is called once the server has confirmed it.
 */
export function starKeeper(appId: string): (starred: boolean) => Promise<void> {
  const bucket = workspaceCacheBucket();
  const known = findRow(appId);
  return async (starred) => {
    // No list on this device knows this app yet, but the server's list of favorites now has it.
    if (!known && starred) await listCatalogApps('favorites');
    const row = known ?? (stillCurrentWorkspace(bucket) ? findRow(appId) : undefined);
    await keptStars.change((rows) => keepStar(rows, appId, starred, row), { bucket });
  };
}

function keepStar(
  rows: readonly KeptStar[],
  appId: string,
  starred: boolean,
  row: SearchRow | undefined,
): readonly KeptStar[] | null {
  if (has(rows, appId)) {
    return rows.map((kept) =>
      kept.appId === appId ? { ...withStar(kept, starred), synced: true } : kept,
    );
  }
  if (!row) return null;
  // Don't store the page's address: it changes with each version of the app, and is looked up again when the app opens.
  const { cdnUrl: _, ...lasting } = row;
  return [{ ...withStar({ ...lasting, starred: !starred }, starred), synced: true }, ...rows];
}

function joinStars(kept: readonly KeptStar[], listed: readonly CatalogApp[] | null): Rows {
  const live = (listed ?? []).filter(isStar).map((app) => rowOfApp(app));
  const isWhole = listed !== null && listed.length < CATALOG_PAGE_SIZE;
  const others = kept
    .filter(({ appId }) => !has(live, appId))
    .map((row) => (isWhole && row.synced ? withStar(row, false) : row));
  return [...live, ...others];
}

function isStar({ appId, favorite }: CatalogApp): boolean {
  return favorite && isPublicAppId(appId) && appId !== DEMO_APP_ID;
}

function findRow(appId: string): SearchRow | undefined {
  const row = favoriteRows.get()?.find((known) => known.appId === appId);
  const app = catalogApps('featured')
    .get()
    ?.find((known) => known.appId === appId);
  return row ?? (app && rowOfApp(app));
}

function has(rows: Rows, appId: string): boolean {
  return appId !== '' && rows.some((row) => row.appId === appId);
}

function readRow(stored: unknown): KeptStar | null {
  if (!isRecord(stored)) return null;
  const { id, title, subtitle, appId, iconUrl } = stored;
  const areTexts = [id, title, subtitle, appId].every((text) => typeof text === 'string');
  if (!areTexts || SHOWCASE_FAVORITE_IDS.includes(id as string)) return null;
  const bucket = oneOf(stored, 'bucket', SEARCH_BUCKET_ORDER) ?? 'favorite';
  return {
    ...({ id, title, subtitle, appId } as Pick<SearchRow, 'id' | 'title' | 'subtitle' | 'appId'>),
    bucket,
    starred: bucket === 'favorite' || flagOf(stored, 'starred'),
    ...withoutNone({
      iconUrl: safeUriOrNull(iconUrl),
      synced: flagOf(stored, 'synced') ? (true as const) : null,
    }),
  };
}
