import type { RecentOpen } from '@/kernel/apps/recent-opens';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { isPublicAppId } from '@/kernel/env/app-id';
import type { RecentOpenView } from '@/kernel/home/showcase/recent-rows';
import { isDeniedCopy, scrubDeniedCopy } from '@/kernel/i18n/display-copy';
import { withoutNone } from '@/kernel/net/fields';
import { safeUriOrNull } from '@/kernel/net/safe-uri';

interface RecentSources {
  /** What this device remembers, the newest first. */
  stored: readonly RecentOpen[];
  /** What the account has opened anywhere. */
  catalog: readonly CatalogApp[];
  /** Says when it was opened; null for a time that can't be read. */
  stampOf: (time: string | undefined) => string | null;
  /** For an app of which neither a time nor a label is known. */
  hint: string;
}

const MOST_ROWS = 12;

/** The device knows the order and the times best, the catalog the titles and icons. */
export function overlayHomeRecents({
  stored,
  catalog,
  stampOf,
  hint,
}: RecentSources): RecentOpenView[] {
  const listed = new Map(catalog.toReversed().map((app) => [app.appId, app]));
  const rows = new Map<string, RecentOpenView>();
  const add = (appId: string, titles: string[], timeLabel: string, icons: unknown[]) => {
    const title = titles.map(scrubDeniedCopy).find(Boolean);
    if (rows.size === MOST_ROWS || rows.has(appId) || !isPublicAppId(appId)) return;
    if (!title || isDeniedCopy(title)) return;
    const iconUrl = icons.map((icon) => safeUriOrNull(icon)).find(Boolean);
    rows.set(appId, withoutNone({ id: appId, appId, title, timeLabel, iconUrl }));
  };
  for (const { appId, title, openedAt, iconUrl } of stored) {
    const app = listed.get(appId);
    add(appId, [app?.title ?? '', title], stampOf(openedAt) ?? '', [app?.iconUrl, iconUrl]);
  }
  for (const { appId, title, updatedAt, kindLabel, domainLabel, iconUrl } of catalog) {
    const label = [kindLabel, domainLabel].map(scrubDeniedCopy).find(Boolean);
    add(appId, [title], stampOf(updatedAt) ?? label ?? hint, [iconUrl]);
  }
  return [...rows.values()];
}
