import { textOf } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';
import { createOnce } from '@/kernel/signals/single-flight';
import { billingModule } from './billing-module';
import { asPurchase, productOf } from './purchase-evidence';
import type { StorePurchase } from './purchase-ports';
import { readStorePurchase } from './store-purchase';

/** Takes what the store tells of by itself: a payment that took days, or one from before the app ended. */
export type IapReconcileHandler = (purchase: StorePurchase) => void;

/** The purchase is null when the store has taken one that begins later, and says no more of it. */
type PurchaseOutcome = { purchase: JsonRecord | null } | { error: unknown };

interface Buyer {
  /** All names by which the store may tell of the purchase. */
  productIds: readonly string[];
  hear: (outcome: PurchaseOutcome) => void;
}

/** An event may come a little after the answer. */
const EVENT_MS = 1000;

let handler: IapReconcileHandler | null = null;
let buyers: Buyer[] = [];

export function registerIapReconcileHandler(next: IapReconcileHandler): void {
  handler = next;
}

/**
 * The store tells how a purchase went by an event, and not by its answer to the request. Of a membership that begins when
 * another one ends it may tell by the name of that one, or not at all.
 */
export function buyAndHear(
  productId: string,
  request: () => Promise<unknown>,
  after?: string,
): Promise<PurchaseOutcome> {
  return new Promise((resolve) => {
    const buyer: Buyer = {
      productIds: after ? [productId, after] : [productId],
      hear(outcome) {
        buyers = buyers.filter((other) => other !== buyer);
        resolve(outcome);
      },
    };
    buyers.push(buyer);
    request().then(
      () => after && setTimeout(() => buyer.hear({ purchase: null }), EVENT_MS),
      (error: unknown) => buyer.hear({ error }),
    );
  });
}

/** Starts to listen, once for as long as the app runs. */
export const setupIapTransactionListener = createOnce(() => {
  const billing = billingModule();
  billing?.purchaseUpdatedListener((event) => {
    const purchase = asPurchase(event);
    if (!purchase) return;
    const productId = productOf(purchase) ?? '';
    const buyer = buyers.find(({ productIds }) => productIds.includes(productId));
    if (buyer) return buyer.hear({ purchase });
    const late = readStorePurchase(purchase);
    if (late) handler?.(late);
  });
  billing?.purchaseErrorListener((error) => {
    const about = textOf(error, 'productId');
    buyers.find(({ productIds }) => !about || productIds.includes(about))?.hear({ error });
  });
});
