import { rereadCatalogApp } from '@/kernel/apps/catalog/catalog';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { groupCount } from '@/kernel/i18n/group-amount';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { appPrice } from '@/kernel/market/rights/may-run';
import { paidOf } from '@/kernel/net/paid';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { tellUnbought } from '@/kernel/wallet/spend-words';
import { tellShortage } from '@/kernel/wallet/tell-shortage';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { payForApp } from './pay-for-app';

interface PurchaseSteps {
  /** Who buys credits first comes back. */
  onBack: () => void;
  /** The app is another one than was shown: it has a new price, say. */
  onChange: (app: CatalogApp) => void;
}

/** Buys the app and tells how it went. True when the user may run it now. */
export async function handlePurchaseWithCredits(
  app: CatalogApp,
  { onBack, onChange }: PurchaseSteps,
): Promise<boolean> {
  const bucket = workspaceCacheBucket();
  const result = await payForApp(app);
  // Another account is signed in by now, and must not be told.
  if (!stillCurrentWorkspace(bucket)) return false;
  const texts = textsNow(MARKET_TEXTS).app;
  if (!result.ok) {
    tellUnbought(result.failure, texts.buyFailed);
    const now = paidOf(result) === 'refused' && (await rereadCatalogApp(app.appId));
    if (now) onChange(now);
    return false;
  }
  const order = result.value;
  const price = groupCount(appPrice(app));
  if (order.kind === 'short') {
    const balance = groupCount(order.credits);
    tellShortage(interpolate(texts.insufficientCredits, { required: price, balance }), onBack);
  }
  if (order.kind === 'bought') showToast(interpolate(texts.unlockedSuccess, { credits: price }));
  return order.kind === 'bought' || order.kind === 'held';
}
