import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { isForWhoeverIsThere } from './account-mark';
import { awaitedProducts, awaitListed } from './awaited-products';
import { doubtfulGuestPurchases, grantToGuest } from './guest-purchases';
import { landPurchase } from './land-purchase';
import { forgetLaterPlan, isLaterPlan, loadLaterPlan, waits } from './later-plan';
import { hasStoreRestorePort, type StorePurchase } from './purchase-ports';
import { giveToBuyer } from './purchase-updates';
import { storeErrand } from './store-line';
import { readStoreList } from './store-list';

/**
 * Hands over all that the store lists and nobody has yet; what stays open is found again. Resolves to the products that
 * have arrived, or to null when the store can't be asked now.
 */
export const landOpenPurchases = createSingleFlight(async (): Promise<string[] | null> => {
  if (!hasStoreRestorePort()) return null;
  try {
    const owner = workspaceCacheBucket();
    const later = await loadLaterPlan();
    const doubtful = await doubtfulGuestPurchases();
    const awaited = await awaitedProducts.load();
    const isBuying = storeErrand.get() === 'checkout';
    const { purchases, unpaid } = await readStoreList();
    const open = purchases.filter(({ isOpen }) => isOpen);
    const unlanded = [...unpaid, ...open.filter((one) => !waits(one, purchases, later))];
    const own = unlanded.filter(isForWhoeverIsThere);
    // What is being bought at this moment may not be listed yet.
    awaitListed(own.map(productOf), isBuying ? [] : awaited);
    // The store doesn't list these as open any more, so it has heard of them.
    const heard = doubtful.filter((noted) => open.every(({ token }) => token !== noted));
    for (const token of heard) grantToGuest(token);

    const land = async (purchase: StorePurchase): Promise<string[]> => {
      if (giveToBuyer(purchase) || !purchase.isPaid) return [];
      if (waits(purchase, purchases, later)) {
        if (purchase.isOpen) await purchase.finish().catch(() => undefined);
        return [];
      }
      const hasWaited = isLaterPlan(purchase, later);
      if (!purchase.isOpen && !hasWaited) return [];
      const { landed } = await landPurchase(purchase);
      if (landed && hasWaited) forgetLaterPlan(owner);
      return landed && isForWhoeverIsThere(purchase) ? [productOf(purchase)] : [];
    };
    return (await Promise.all([...unpaid, ...purchases].map(land))).flat();
  } catch {
    return null;
  }
});

function productOf({ productId }: StorePurchase): string {
  return gatewayProductId(productId);
}
