import { inOneTab } from '@/kernel/platform/one-tab';
import { isOpen } from '@/kernel/wallet/order-life';
import {
  lookForPurchase,
  type PurchaseKind,
  type PurchaseOrder,
  purchaseOrders,
} from '@/kernel/wallet/purchase-orders';
import { spendingName } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { LICENCE } from './app-sheet/pay-for-app';
import { CLOUD_SERVICE } from './cloud-services/order-service';
import { NEW_APP, NEW_APP_ORDER } from './developer/create/order-new-app';
import { EXCHANGE, EXCHANGE_KEY } from './earnings/exchange-earnings';

/** Looks what has come of each, but for those whose press still runs, here or in another tab. */
export async function lookForPurchases(orders: readonly PurchaseOrder[]): Promise<void> {
  const looks = orders.map((order) => {
    const name = spendingName(order.what);
    return name && inOneTab(name, () => lookFor(order.key));
  });
  await Promise.all(looks);
}

async function lookFor(key: string): Promise<void> {
  const order = (await purchaseOrders.rows()).find((row) => row.key === key);
  if (!order || !isOpen(order)) return;
  const { what } = order;
  if (what === NEW_APP_ORDER) await settle(order, NEW_APP);
  else if (what === EXCHANGE_KEY) await settle(order, EXCHANGE);
  else await (what.startsWith('service ') ? settle(order, CLOUD_SERVICE) : settle(order, LICENCE));
}

async function settle<T>(order: PurchaseOrder, kind: PurchaseKind<T>): Promise<void> {
  const tell = inThisWorkspace((value: T) => kind.tellLate?.(order, value));
  const found = await lookForPurchase(order, kind);
  if (!found.ok || found.value === null) return;
  // A press that has begun meanwhile tells of it itself.
  if (spendingName(order.what)) tell(found.value);
  await walletStore.reread();
}
