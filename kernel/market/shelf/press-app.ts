import { openApp } from '@/kernel/apps/open-app';
import { isRunnable } from '@/kernel/apps/runnable';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { MarketCopy } from './scopes';

type OnApp = (app: CatalogApp) => void;

export interface ShelfHandlers {
  /** Shows an app by itself. */
  onDetail?: OnApp;
  /** Runs an app, or asks first whether the user may. */
  onRun?: OnApp;
  /** Called when the user does something with an app. */
  onUse?: () => void;
}

/** An app that does not run yet is shown by itself, where that can be done. */
export function pressApp(
  app: CatalogApp,
  copy: MarketCopy,
  { onDetail, onRun = runApp, onUse }: ShelfHandlers,
): void {
  const act = isRunnable(app) ? onRun : onDetail;
  if (act) {
    onUse?.();
    act(app);
    return;
  }
  showToast(app.availability === 'update_required' ? copy.openUpdating : copy.openPaused);
}

export function runApp({ appId, title, cdnUrl }: CatalogApp): void {
  void openApp(appId, title, cdnUrl);
}
