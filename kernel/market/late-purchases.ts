/*
 * Looks up what became of a purchase that got no answer, by handing the order to `lookLater` with
 * the kind that knows how to find it.
 */
import type { PurchaseOrder } from '@/kernel/wallet/purchase-orders';
import { lookLater, type PurchaseKind } from '@/kernel/wallet/spend-once';
import { LICENCE } from './app-sheet/pay-for-app';
import { CLOUD_SERVICE } from './cloud-services/order-service';
import { NEW_APP, NEW_APP_ORDER } from './developer/create/order-new-app';
import { EXCHANGE, EXCHANGE_KEY } from './earnings/exchange-earnings';

/** By the first word of what was bought. */
const KINDS: Record<string, PurchaseKind<unknown>> = {
  app: LICENCE,
  service: CLOUD_SERVICE,
  [NEW_APP_ORDER]: NEW_APP,
  [EXCHANGE_KEY]: EXCHANGE,
};

export async function lookForLatePurchase(order: PurchaseOrder): Promise<void> {
  // `EXCHANGE_KEY` has no space, so it is its own first word. An order of an unknown kind is
  // passed over without an error.
  const kind = KINDS[order.what.split(' ')[0] ?? ''];
  if (kind) await lookLater(order, kind);
}
