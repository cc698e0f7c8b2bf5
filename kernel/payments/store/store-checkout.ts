import { askNewGatewayOrder } from '@/kernel/bff/pay-gateway/gateway-calls';
import { type GatewayOrder, gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { valueOr } from '@/kernel/net/result';
import type { CheckoutResult } from '@/kernel/payments/checkout-result';
import { payCatalog } from '@/kernel/payments/pay-catalog';
import { isStoreIapSurface, storeSurface } from '@/kernel/platform/store-surface';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { awaitProduct, forgetAwaited } from './awaited-products';
import { landPurchase } from './land-purchase';
import { landOpenPurchases } from './open-purchases';
import { planChange, storePurchases } from './plan-change';
import { hasStorePurchasePort, purchaseStoreProduct } from './purchase-ports';
import { storeChannel } from './store-channel';
import { runOnStoreLine } from './store-line';

/** The store's window must not wait longer for the gateway. */
const ORDER_WAIT_MS = 800;

/** After these the store may have taken the money all the same. */
const UNCLEAR = ['store_pending', 'store_failed'];

/** The status of a membership that begins when the one that runs ends. */
export const BEGINS_LATER = 'begins_later';

/** Buys through the phone's own store, and tells what has arrived. Never rejects. */
export async function checkoutStoreProduct(productId: string): Promise<CheckoutResult> {
  const owner = workspaceCacheBucket();
  const result = await runOnStoreLine('checkout', () => buy(productId)).catch(
    (): CheckoutResult => ({ ok: false, reason: 'store_failed' }),
  );
  if (result.ok || !UNCLEAR.includes(result.reason)) {
    forgetAwaited(gatewayProductId(productId.trim()), owner);
  }
  // The store may know of a purchase that stands in the way, or of this one.
  if (!result.ok) void landOpenPurchases(true);
  return result;
}

async function buy(productId: string): Promise<CheckoutResult> {
  if (!isStoreIapSurface()) return { ok: false, reason: 'not_store_surface' };
  // Checked before the order, so that nothing is ordered that can't be paid.
  if (!hasStorePurchasePort()) return { ok: false, reason: 'store_module_unavailable' };
  const chosen = gatewayProductId(productId.trim());
  // A membership that begins later gets its order only when it begins.
  const isLater = planChange(chosen, storePurchases.get())?.isLater;
  const order = isLater ? Promise.resolve(null) : orderAhead(chosen);
  const early = await Promise.race([order, wait(ORDER_WAIT_MS)]);
  const storeId = early?.intent?.storeProductId || early?.store_product_id || productId;
  await awaitProduct(chosen);
  const bought = await purchaseStoreProduct(storeId);
  if (!bought.ok) {
    const { reason } = bought;
    return { ok: false, reason, pending: reason === 'store_pending' };
  }
  const now = Math.floor(Date.now() / 1000);
  if (!bought.purchase) return { ok: true, orderId: now, status: BEGINS_LATER };
  const { landed, orderId } = await landPurchase(bought.purchase, { productId: chosen, order });
  return landed
    ? { ok: true, orderId: orderId ?? now, status: 'completed' }
    : { ok: false, reason: 'store_pending', pending: true };
}

/** Only an account has orders: to the gateway all guests are one. */
async function orderAhead(productId: string): Promise<GatewayOrder | null> {
  if (!(await isSignedInSettled())) return null;
  const surface = storeSurface();
  const channel = storeChannel(surface, payCatalog.get().channels);
  return askNewGatewayOrder({ channel, productId, surface }).then(valueOr(null));
}

function wait(ms: number): Promise<null> {
  return new Promise((resolve) => setTimeout(() => resolve(null), ms));
}
