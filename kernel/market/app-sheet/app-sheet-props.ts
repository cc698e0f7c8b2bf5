import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';

export interface MarketAppSheetProps {
  /** Null closes the sheet. */
  app: CatalogApp | null;
  /** The apps of the shelf in the order shown, each once. */
  queue: readonly CatalogApp[];
  /** How many apps of the shelf are not shown yet. */
  shelfLeft: number;
  onClose: () => void;
  /** Closes the sheet and runs the app. */
  onOpenApp: (app: CatalogApp) => void;
  onStep: (app: CatalogApp) => void;
  /** Shows an app again that something else took the place of, unless the user has gone on. */
  onReturn: (app: CatalogApp) => void;
  /** Grows the shelf and steps on to what has come. */
  onMore: () => void;
  onBrowseFeatured: () => void;
  onToggleFavorite: (appId: string, favorite: boolean) => void;
}
