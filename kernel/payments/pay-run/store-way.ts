/*
 * Sends one order to the phone's store and, once that has gone through, hands the purchase to the
 * landing step before it reports success. A refusal from the store is returned as it came, and
 * then nothing is landed.
 */
import { landSettledPurchase } from '@/kernel/payments/landing/tell-landed';
import { productIdFor } from '@/kernel/payments/store/product-ids';
import { checkoutStoreProduct } from '@/kernel/payments/store/store-checkout';
import type { WalletState } from '@/kernel/wallet/wallet-store';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { type CheckoutPayOrder, itemOfOrder } from './pay-order';

type StoreOutcome = { ok: true } | { ok: false; reason: string; pending?: boolean };

/** Buys from the phone's store, and tells what has arrived. */
export async function payAtStore(
  order: CheckoutPayOrder,
  before: WalletState,
): Promise<StoreOutcome> {
  const item = itemOfOrder(order);
  // Read before the store is asked, because the workspace may change during that wait and the
  // purchase belongs to the one that pressed.
  const owner = workspaceCacheBucket();
  const result = await checkoutStoreProduct(productIdFor(item.id));
  if (!result.ok) return result;
  await landSettledPurchase({ orderNumber: Number(result.orderId), item, owner, before });
  return { ok: true };
}
