import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';

/** An app in the tabs of the search, and in the favourites. */
export interface SearchRow {
  id: string;
  title: string;
  subtitle: string;
  appId: string;
  bucket: SearchBucket;
  starred: boolean;
  iconUrl?: string;
}

/** What the user has starred. Never fails. */
export async function loadFavorites(): Promise<readonly SearchRow[]> {
  const apps = await listCatalogApps('favorites');
  return apps.map(({ appId, title, subtitle, iconUrl }) => ({
    id: `live:${appId}`,
    title,
    subtitle,
    appId,
    bucket: 'favorite',
    starred: true,
    ...(iconUrl && { iconUrl }),
  }));
}
