import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { isForWhoeverIsThere } from './account-mark';
import { awaitedProducts, awaitListed } from './awaited-products';
import { readStoreList } from './billing-adapter';
import { doubtfulGuestPurchases, grantToGuest } from './guest-purchases';
import { landPurchase } from './land-purchase';
import { forgetLaterPlan, isLaterPlan, loadLaterPlan, waits } from './later-plan';
import { hasStoreRestorePort, type StorePurchase } from './purchase-ports';
import { registerIapReconcileHandler } from './purchase-updates';
import { storeErrand } from './store-line';
import { restoreStoreEntitlements } from './store-restore';

/** Looks after what was paid for and not handed over yet, after this start and from then on. */
export const initStoreCheckoutReconciliation = createOnce(() => {
  registerIapReconcileHandler((purchase) => void landPurchase(purchase));
  subscribeForegroundReturn(() => void landOpenPurchases());
  subscribeAccountChange((session) => {
    void landOpenPurchases(true).then(() => {
      if (session.kind === 'signed-in' && hasStoreRestorePort()) return restoreStoreEntitlements();
    });
  });
  void landOpenPurchases();
});

/** All that the store lists as not handed over. Never fails: what stays open is found again. */
export const landOpenPurchases = createSingleFlight(async () => {
  // The store's own window has closed, and the checkout takes the purchase from there.
  if (!hasStoreRestorePort() || storeErrand.get() === 'checkout') return;
  try {
    const owner = workspaceCacheBucket();
    const later = await loadLaterPlan();
    const doubtful = await doubtfulGuestPurchases();
    const awaited = await awaitedProducts.load();
    const { purchases: listed, unpaid } = await readStoreList();
    const open = listed.filter(({ isOpen }) => isOpen);
    const own = open.filter((one) => isForWhoeverIsThere(one) && !waits(one, listed, later));
    const products = [...unpaid, ...own.map(({ productId }) => productId)];
    awaitListed(products.map(gatewayProductId), awaited);
    // The store doesn't list these as open any more, so it has heard of them.
    const heard = doubtful.filter((noted) => open.every(({ token }) => token !== noted));
    for (const token of heard) grantToGuest(token);
    const look = async (purchase: StorePurchase) => {
      if (waits(purchase, listed, later)) return purchase.isOpen && purchase.finish();
      const hasWaited = isLaterPlan(purchase, later);
      if (!purchase.isOpen && !hasWaited) return;
      const { landed } = await landPurchase(purchase);
      if (landed && hasWaited) forgetLaterPlan(owner);
    };
    await Promise.all(listed.map(look));
  } catch {
    // The store can't be asked now.
  }
});
