import { textOf } from '@/kernel/net/fields';
import { createOnce } from '@/kernel/signals/single-flight';
import { billingModule } from './billing-module';
import { storePurchases } from './plan-change';
import { asPurchase, productOf } from './purchase-evidence';
import type { StorePurchase } from './purchase-ports';
import { readStorePurchase } from './store-purchase';

/** Takes what the store tells of by itself: a payment that took days, or one from before the app ended. */
export type IapReconcileHandler = (purchase: StorePurchase) => void;

/** The purchase is null for one without proof, as for one that begins later, of which the store says no more. */
type PurchaseOutcome = { purchase: StorePurchase | null } | { error: unknown };

interface Buyer {
  productId: string;
  /** The membership after which the wanted one begins. The store may tell of it by this name. */
  after?: string;
  /** The tokens of what the store had listed before. */
  known: ReadonlySet<string>;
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
 * The store tells how a purchase went by an event, and not by its answer to the request. An event may be missed, so that
 * its list counts as well. Of a membership that begins when another one ends it may tell by the name of that one, or not at
 * all.
 */
export function buyAndHear(
  productId: string,
  request: () => Promise<unknown>,
  after?: string,
): Promise<PurchaseOutcome> {
  return new Promise((resolve) => {
    const buyer: Buyer = {
      productId,
      after,
      known: new Set(storePurchases.get().map(({ token }) => token)),
      hear(outcome) {
        buyers = buyers.filter((other) => other !== buyer);
        resolve(outcome);
      },
    };
    buyers = [...buyers, buyer];
    request().then(
      () => after && setTimeout(() => buyer.hear({ purchase: null }), EVENT_MS),
      (error: unknown) => buyer.hear({ error }),
    );
  });
}

/** Whoever waits at this moment to hear how a purchase went. */
export function waitingBuyers(): readonly Buyer[] {
  return buyers;
}

/** The store's list has this purchase. True when somebody waits for it, who has it then. */
export function giveToBuyer(purchase: StorePurchase): boolean {
  const { token, productId } = purchase;
  const buyer = buyers.find((one) => one.productId === productId && !one.known.has(token));
  buyer?.hear({ purchase });
  return buyer !== undefined;
}

/** Starts to listen, once for as long as the app runs. */
export const setupIapTransactionListener = createOnce(() => {
  const billing = billingModule();
  billing?.purchaseUpdatedListener((event) => {
    const row = asPurchase(event);
    if (!row) return;
    const purchase = readStorePurchase(row);
    const buyer = buyerOf(productOf(row));
    if (buyer) buyer.hear({ purchase });
    else if (purchase?.isPaid) handler?.(purchase);
  });
  billing?.purchaseErrorListener((error) => {
    const about = textOf(error, 'productId');
    (about ? buyerOf(about) : buyers[0])?.hear({ error });
  });
});

function buyerOf(name: string | null): Buyer | undefined {
  return buyers.find(({ productId, after }) => name === productId || name === after);
}
