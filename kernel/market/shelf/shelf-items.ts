import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { pressApp, type ShelfHandlers } from './press-app';
import type { MarketCopy } from './scopes';

export const MARKET_TILE_CAP = 6;
/** How many cards a shelf begins with, and how many each step adds. */
export const MARKET_FEED_PAGE = 10;

/** What a tile shows. One without an app leads somewhere else. */
export interface ShelfTile {
  id: string;
  title: string;
  /** The line below the title. */
  body: string;
  /** A word or two: what it is, or that it does not run yet. */
  hint: string;
  app?: CatalogApp;
  onPress: () => void;
  onPeek?: () => void;
}

export interface ShelfCard extends ShelfTile {
  app: CatalogApp;
}

export function marketLiveTiles(
  apps: readonly CatalogApp[],
  copy: MarketCopy,
  handlers: ShelfHandlers,
): ShelfCard[] {
  return apps.map((app) => itemOf(app, copy, handlers, copy.featuredSub, app.domainLabel));
}

export function marketLiveFeed(
  apps: readonly CatalogApp[],
  copy: MarketCopy,
  handlers: ShelfHandlers,
): ShelfCard[] {
  return apps.map((app) => itemOf(app, copy, handlers, copy.shelfSub));
}

function itemOf(
  app: CatalogApp,
  copy: MarketCopy,
  handlers: ShelfHandlers,
  lastLine: string,
  otherHint = '',
): ShelfCard {
  const { onDetail, onUse } = handlers;
  const { domainLabel, kindLabel } = app;
  const title = app.title.trim();
  // Of an app that was made of a name alone, it is the name again.
  const subtitle = app.subtitle.trim() === title ? '' : app.subtitle;
  return {
    id: app.appId,
    title,
    body: firstOf(subtitle, domainLabel, kindLabel, lastLine),
    hint: firstOf(stateLabel(app, copy), kindLabel, otherHint, copy.cardTag),
    app,
    onPress: () => pressApp(app, copy, handlers),
    ...(onDetail && {
      onPeek() {
        onUse?.();
        onDetail(app);
      },
    }),
  };
}

/** Nothing for an app that runs: that is the normal case. */
function stateLabel({ availability }: CatalogApp, copy: MarketCopy): string {
  if (availability === 'available') return '';
  return availability === 'update_required' ? copy.stateUpdating : copy.statePaused;
}

function firstOf(...texts: string[]): string {
  return texts.map((text) => text.trim()).find(Boolean) ?? '';
}
