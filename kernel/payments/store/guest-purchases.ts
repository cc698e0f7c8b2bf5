import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { landSettledPurchase } from '@/kernel/payments/landing/tell-landed';
import { itemOfProduct } from '@/kernel/payments/orders/order-item';
import { guestEntitlement } from '@/kernel/wallet/guest-entitlement';
import { withNoted, withPurchase, withTaken } from '@/kernel/wallet/guest-record';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { GUEST_BUCKET, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import type { StorePurchase } from './purchase-ports';
import { storeGain } from './store-grants';

// Purchases of which the store doesn't say who made them. This device keeps whose they are: a guest's, until an account takes
// them over.

/** The last order number given: the time in seconds, and one more for each further purchase in the same second. */
let lastNumber = 0;

/**
 * Hands over what a guest has bought, but only once the store has heard of it, since until then the store names the
 * purchase again. False when the store was not reached, or must not hear of it yet because the device can't keep the
 * purchase.
 */
export async function handToGuest(purchase: StorePurchase): Promise<boolean> {
  const payment = paymentOf(purchase);
  const isNoted = await guestEntitlement.change((held) => withNoted(held, payment));
  if (!isNoted) return false;
  try {
    await purchase.finish();
  } catch {
    return false;
  }
  grantToGuest(payment.token);
  return true;
}

/** Whether its owner has it already, although the store has not heard of it. */
export function isHandedOver({ token }: StorePurchase): boolean {
  const noted = guestEntitlement.get()?.purchases ?? [];
  return noted.some((known) => known.token === token && known.isGranted);
}

/** Purchases of which the store may have heard, although its answer got lost or the app ended before it came. */
export async function doubtfulGuestPurchases(): Promise<string[]> {
  await guestEntitlement.load();
  const noted = guestEntitlement.get()?.purchases ?? [];
  return noted
    .filter(({ holder, isGranted }) => holder === GUEST_BUCKET && !isGranted)
    .map(({ token }) => token);
}

/** From now on it is for that account and nobody else; "granted": the account has it. */
export async function giveToAccount(
  purchase: StorePurchase,
  holder: WorkspaceBucket,
  state: 'reserved' | 'granted',
): Promise<void> {
  if (purchase.mark !== null) return;
  const payment = paymentOf(purchase);
  const taker = { holder, isGranted: state === 'granted' };
  await guestEntitlement.change((held) =>
    withTaken(held, payment, taker, storeGain(payment.productId)),
  );
}

/** Grants the purchase and tells the user: once, however often it is called. */
export function grantToGuest(token: string): void {
  const bought = guestEntitlement.get()?.purchases.find((noted) => noted.token === token);
  if (!bought || bought.isGranted || bought.holder !== GUEST_BUCKET) return;
  const gain = storeGain(bought.productId);
  const before = walletStore.getState();
  void guestEntitlement.change((held) => withPurchase(held, bought, gain));
  const item = itemOfProduct(bought.productId);
  // No gateway has given this purchase a number, so it gets one here.
  lastNumber = Math.max(lastNumber + 1, Math.floor(Date.now() / 1000));
  const purchase = { orderNumber: lastNumber, item, owner: GUEST_BUCKET, before, gain, token };
  void landSettledPurchase(purchase);
}

function paymentOf({ token, productId }: StorePurchase) {
  return { token, productId: gatewayProductId(productId) };
}
