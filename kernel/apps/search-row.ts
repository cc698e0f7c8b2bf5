import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { withoutNone } from '@/kernel/net/fields';
import { safeUriOrNull } from '@/kernel/net/safe-uri';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';

/** An app in the tabs of the search, and in the favourites. */
export interface SearchRow {
  id: string;
  title: string;
  subtitle: string;
  /** May be empty. */
  appId: string;
  bucket: SearchBucket;
  starred: boolean;
  iconUrl?: string;
  /** The page of the app. */
  cdnUrl?: string;
}

export function rowOfApp(app: CatalogApp, bucket: SearchBucket = 'favorite'): SearchRow {
  const { appId, favorite, iconUrl, cdnUrl } = app;
  // A starter app takes its title from Orvanta's own texts: the server may know nothing but its id.
  const own = getStarterApps().find((starter) => starter.appId === appId);
  const title = own?.title ?? app.title;
  return {
    id: `live:${appId}`,
    title: sanitizeUserFacingText(title) || title.trim(),
    subtitle: sanitizeUserFacingText(own?.subtitle ?? app.subtitle),
    appId,
    bucket,
    starred: favorite,
    ...withoutNone({ iconUrl: safeUriOrNull(iconUrl || own?.iconUrl), cdnUrl }),
  };
}

export function inFavoriteTab({ starred, bucket }: SearchRow, tab: SearchBucket): boolean {
  return tab === 'favorite' ? starred : bucket === tab;
}

/** The apps that one tab lists. An app that is starred and was opened lately is in both of those tabs, once in each. */
export function rowsInTab(rows: readonly SearchRow[], tab: SearchBucket): readonly SearchRow[] {
  const seen = new Set<string>();
  return rows.filter((row) => {
    const name = row.appId || row.id;
    if (!inFavoriteTab(row, tab) || seen.has(name)) return false;
    seen.add(name);
    return true;
  });
}

/** When the star is removed, the row stays where it is and counts as a recent app. */
export function withStar<Row extends SearchRow>(row: Row, starred: boolean): Row {
  if (row.starred === starred) return row;
  const left = row.bucket === 'favorite' ? 'recent' : row.bucket;
  return { ...row, starred, bucket: starred ? 'favorite' : left };
}
