import type { RecentOpen } from '@/kernel/apps/recent-opens';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { interpolate } from '@/kernel/i18n/translate';
import type { MarketCopy } from '@/kernel/market/shelf/scopes';
import { searchNeedle } from '@/kernel/surfaces/search/match-words';

interface RecentRowsOptions {
  copy: MarketCopy;
  /** A time in words, or nothing for one that cannot be told. */
  stampOf: (time: string) => string;
  /** What the catalog tells of these apps, such as their price. */
  known: readonly CatalogApp[];
  term: string;
}

/** The apps that were opened on this device, as the catalog would list them. */
export function recentRows(
  opens: readonly RecentOpen[],
  { copy, stampOf, known, term }: RecentRowsOptions,
): CatalogApp[] {
  const needle = searchNeedle(term);
  return opens
    .filter(({ title }) => title.toLowerCase().includes(needle))
    .map((open) => {
      const time = stampOf(open.openedAt);
      const subtitle = time ? interpolate(copy.recentOpenedAt, { time }) : copy.recentSub;
      const app =
        known.find(({ appId }) => appId === open.appId) ?? bareApp(open, copy.defaultKind);
      return { ...app, subtitle, updatedAt: open.openedAt };
    });
}

function bareApp({ appId, title, iconUrl = '' }: RecentOpen, kindLabel: string): CatalogApp {
  return {
    appId,
    title,
    subtitle: '',
    iconUrl,
    // Without a label of its own, the row would read as a featured app.
    kindLabel,
    domainLabel: '',
    favorite: false,
    pinned: false,
    availability: 'available',
  };
}
