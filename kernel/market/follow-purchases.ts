import { isOpen } from '@/kernel/wallet/order-life';
import { createOrderRounds } from '@/kernel/wallet/order-rounds';
import { purchaseOrders } from '@/kernel/wallet/purchase-orders';

const rounds = createOrderRounds(async () => {
  const orders = (await purchaseOrders.rows()).filter(isOpen);
  if (orders.length === 0) return false;
  const late = await import('./late-purchases').catch(() => null);
  await late?.lookForPurchases(orders);
  return (await purchaseOrders.rows()).some(isOpen);
});

/** Finds out what has come of purchases without an answer, also of those that an earlier run of the app has sent. */
export function followPurchases(): void {
  rounds.follow();
  purchaseOrders.subscribe((orders) => {
    if (orders.some(isOpen)) void rounds.look();
  });
}
