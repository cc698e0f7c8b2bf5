import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { withoutNone } from '@/kernel/net/fields';
import { liveBody, liveCover, liveText, liveTitle } from './live-record';

interface Spotlight {
  title: string;
  body: string;
  badge: string;
  cover?: string;
}

/**
 * The texts of the first card at the top. They come from the work or app that it opens. Missing ones are taken from
 * `base`.
 */
export function overlaySpotlight(
  base: Spotlight,
  item: DiscoverItem | null | undefined,
  app: CatalogApp | null | undefined,
): Spotlight {
  if (!item && !app) return base;
  return withoutNone({
    title: liveTitle(item, liveTitle(app, base.title)),
    body: liveBody(item, liveText(app?.subtitle, base.body)),
    badge: liveText(item?.hot, item?.meta, app?.kindLabel, base.badge),
    cover: liveCover(item) ?? liveCover(app),
  });
}
