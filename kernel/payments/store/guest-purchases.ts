import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { landSettledPurchase } from '@/kernel/payments/landing/tell-landed';
import { itemOfProduct } from '@/kernel/payments/orders/order-item';
import { guestEntitlement, withPurchase } from '@/kernel/wallet/guest-entitlement';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { GUEST_BUCKET } from '@/kernel/workspace/bucket';
import type { StorePurchase } from './purchase-ports';
import { STORE_CREDIT_GRANTS, STORE_VIP_TIER_MAP } from './store-grants';

const MOST_NOTED = 20;

/** The last order number given: the time in seconds, and one more for each further purchase in the same second. */
let lastNumber = 0;

/**
 * Hands over what a guest has bought, but only once the store has heard of it, since until then the store names the
 * purchase again. False when the store was not reached, or must not hear of it yet because the device can't keep the
 * purchase.
 */
export async function handToGuest(purchase: StorePurchase): Promise<boolean> {
  const { token, productId } = purchase;
  const isNoted = await guestEntitlement.change((held) => {
    if (held.purchases.some((known) => known.token === token)) return held;
    const noted = { token, productId: gatewayProductId(productId), isGranted: false };
    return { ...held, purchases: [...held.purchases, noted].slice(-MOST_NOTED) };
  });
  if (!isNoted) return false;
  try {
    await purchase.finish();
  } catch {
    return false;
  }
  grantToGuest(token);
  return true;
}

/** Purchases of which the store may have heard, although its answer got lost or the app ended before it came. */
export async function doubtfulGuestPurchases(): Promise<string[]> {
  await guestEntitlement.load();
  const noted = guestEntitlement.get()?.purchases ?? [];
  return noted.filter(({ isGranted }) => !isGranted).map(({ token }) => token);
}

/** An account has got it instead: a guest gets nothing more for it, though the store may go on naming it. */
export function giveToAccount({ token, productId }: StorePurchase): void {
  void guestEntitlement.change((held) => withPurchase(held, { token, productId }, { credits: 0 }));
}

/** Grants the purchase and tells the user: once, however often it is called. */
export function grantToGuest(token: string): void {
  const bought = guestEntitlement.get()?.purchases.find((noted) => noted.token === token);
  if (!bought || bought.isGranted) return;
  const { productId } = bought;
  const credits = STORE_CREDIT_GRANTS.get(productId) ?? 0;
  const before = walletStore.getState();
  void guestEntitlement.change((held) =>
    withPurchase(held, bought, { credits, ...STORE_VIP_TIER_MAP.get(productId) }),
  );
  const item = itemOfProduct(productId);
  // No gateway has given this purchase a number, so it gets one here.
  lastNumber = Math.max(lastNumber + 1, Math.floor(Date.now() / 1000));
  const purchase = { orderNumber: lastNumber, item, owner: GUEST_BUCKET, before, credits, token };
  void landSettledPurchase(purchase);
}
