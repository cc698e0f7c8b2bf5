import { createOrderRounds } from '@/kernel/wallet/order-rounds';
import { purchaseOrders } from '@/kernel/wallet/purchase-orders';

const rounds = createOrderRounds(purchaseOrders, async (orders) => {
  const late = await import('./late-purchases').catch(() => null);
  for (const order of [...orders].reverse()) await late?.lookForLatePurchase(order);
});

/** Finds out what has come of purchases without an answer, also of those that an earlier run of the app has sent. */
export function followPurchases(): void {
  rounds.follow();
  purchaseOrders.subscribe(() => void rounds.look());
}
