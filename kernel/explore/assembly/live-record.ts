import { isEffectiveAppLogoUri } from '@/kernel/apps/badge/app-logo';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { DiscoverItem } from '@/kernel/bff/discover/feed-item';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import { cleanBilingualCopy } from '@/kernel/explore/clean-copy';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { withoutNone } from '@/kernel/net/fields';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { keepContentSeed } from '@/kernel/surfaces/overlay/content-queue';

/** What a server has sent for a channel: a published piece, or an app of the catalog in its place. */
export type LiveRecord = DiscoverItem | CatalogApp;

type Text = string | null | undefined;

export function isCatalogApp(record: LiveRecord): record is CatalogApp {
  return 'kindLabel' in record;
}

/** The first of them that says something. */
export function liveText(...texts: readonly Text[]): string {
  return texts.find((text) => text?.trim())?.trim() ?? '';
}

export function catalogLine(app: CatalogApp, fallback: string): string {
  return liveText(app.subtitle, app.domainLabel, app.kindLabel, fallback);
}

export function liveTitle(record: LiveRecord | null | undefined, fallback: string): string {
  return liveText(forReader(record?.title), fallback);
}

export function liveBody(record: LiveRecord | null | undefined, fallback: string): string {
  if (!record) return fallback;
  return isCatalogApp(record)
    ? catalogLine(record, fallback)
    : liveText(forReader(record.detail), forReader(record.meta), fallback);
}

/** A picture only: the cover of a song may be the song itself. */
export function liveCover(record: LiveRecord | null | undefined): string | undefined {
  if (!record) return undefined;
  if (!isCatalogApp(record)) return drawableCover(record.cover?.trim());
  const { iconUrl } = record;
  return isEffectiveAppLogoUri(iconUrl) ? drawableCover(iconUrl.trim()) : undefined;
}

/** What the detail sheet opens with. Of a song or a film the server may tell nothing but the very sound or film. */
export function detailSeed(item: DiscoverItem): ContentSeed | null {
  const { id, title, meta, hot, author } = item;
  return keepContentSeed(withoutNone({ id, title, meta, hot, author, cover: liveCover(item) }));
}

/** Of a text in two languages the half that suits the app's. */
function forReader(text: Text): string {
  return cleanBilingualCopy(text, activeLocale());
}
