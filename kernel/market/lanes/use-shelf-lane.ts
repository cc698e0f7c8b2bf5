import { useState } from 'react';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { ShelfHandlers } from '@/kernel/market/shelf/press-app';
import {
  MARKET_FEED_PAGE,
  MARKET_TILE_CAP,
  marketLiveFeed,
  marketLiveTiles,
  type ShelfCard,
  type ShelfTile,
} from '@/kernel/market/shelf/shelf-items';
import { shelfOrder } from '@/kernel/market/shelf/shelf-order';
import { marketShowcaseTiles } from '@/kernel/market/shelf/showcase-tiles';

interface ShelfLaneInput {
  /** Null while it is not known. */
  live: readonly CatalogApp[] | null;
  /** Nothing else than to look around: the shelf is never empty then. */
  browsing: boolean;
  runnableOnly: boolean;
  /** Names the shelf. Who comes back to one finds as many cards as before. */
  shelfKey: string;
  handlers: ShelfHandlers;
}

export interface MarketShelfLane {
  tiles: readonly ShelfTile[];
  feed: readonly ShelfCard[];
  /** How many apps wait below. */
  left: number;
  /** The apps that are shown, in their order. */
  queue: readonly CatalogApp[];
  grow: () => void;
  /** The app after that one, for which the shelf grows; null when it is the last one, or none of them. */
  openNext: (appId: string) => CatalogApp | null;
}

/** Lays the apps out: the first as tiles, the others as cards, step by step. */
export function useMarketShelfLane({
  live,
  browsing,
  runnableOnly,
  shelfKey,
  handlers,
}: ShelfLaneInput): MarketShelfLane {
  const copy = useTexts(MARKET_TEXTS);
  const [sizes, setSizes] = useState<Readonly<Record<string, number>>>({});
  const size = sizes[shelfKey] ?? MARKET_FEED_PAGE;
  const apps = shelfOrder(live ?? [], runnableOnly);
  const queue = apps.slice(0, MARKET_TILE_CAP + size);
  const tiles = marketLiveTiles(queue.slice(0, MARKET_TILE_CAP), copy, handlers);
  const grow = () => setSizes({ ...sizes, [shelfKey]: size + MARKET_FEED_PAGE });
  return {
    tiles: browsing && tiles.length === 0 ? marketShowcaseTiles(copy) : tiles,
    feed: marketLiveFeed(queue.slice(MARKET_TILE_CAP), copy, handlers),
    left: apps.length - queue.length,
    queue,
    grow,
    openNext(appId) {
      grow();
      const grown = apps.slice(0, queue.length + MARKET_FEED_PAGE);
      const at = grown.findIndex((app) => app.appId === appId);
      return at < 0 ? null : (grown[at + 1] ?? null);
    },
  };
}
