import { textOf } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';
import { createOnce } from '@/kernel/signals/single-flight';
import { billingModule } from './billing-module';
import { asPurchase, productOf } from './purchase-evidence';
import type { StorePurchase } from './purchase-ports';
import { readStorePurchase } from './store-purchase';

/** Takes what the store tells of by itself: a payment that took days, or one from before the app ended. */
export type IapReconcileHandler = (purchase: StorePurchase) => void;

type PurchaseOutcome = { purchase: JsonRecord } | { error: unknown };

interface Buyer {
  productId: string;
  hear: (outcome: PurchaseOutcome) => void;
}

let handler: IapReconcileHandler | null = null;
let buyers: Buyer[] = [];

export function registerIapReconcileHandler(next: IapReconcileHandler): void {
  handler = next;
}

/** The store tells how a purchase went by an event, and not by its answer to the request. */
export function buyAndHear(
  productId: string,
  request: () => Promise<unknown>,
): Promise<PurchaseOutcome> {
  return new Promise((resolve) => {
    const buyer: Buyer = {
      productId,
      hear(outcome) {
        buyers = buyers.filter((other) => other !== buyer);
        resolve(outcome);
      },
    };
    buyers.push(buyer);
    request().catch((error: unknown) => buyer.hear({ error }));
  });
}

/** Once, for as long as the app runs. */
export const setupIapTransactionListener = createOnce(() => {
  const billing = billingModule();
  billing?.purchaseUpdatedListener((event) => {
    const purchase = asPurchase(event);
    if (!purchase) return;
    const buyer = buyers.find(({ productId }) => productId === productOf(purchase));
    if (buyer) return buyer.hear({ purchase });
    const late = readStorePurchase(purchase);
    if (late) handler?.(late);
  });
  billing?.purchaseErrorListener((error) => {
    const about = textOf(error, 'productId');
    buyers.find(({ productId }) => !about || productId === about)?.hear({ error });
  });
});
