import type { Purchase } from 'expo-iap';
import { flagOf, numberOf } from '@/kernel/net/fields';
import { billingModule } from './billing-module';
import {
  isPending,
  isSubscription,
  markOf,
  productOf,
  ticketFromPurchase,
  tokenOf,
} from './purchase-evidence';
import type { StorePurchase } from './purchase-ports';

/** Null for one without proof. */
export function readStorePurchase(purchase: unknown): StorePurchase | null {
  const token = tokenOf(purchase);
  if (!token) return null;
  const productId = productOf(purchase) ?? '';
  const isConsumable = !isSubscription(productId);
  return {
    token,
    productId,
    mark: markOf(purchase),
    evidence: ticketFromPurchase(purchase),
    boughtAt: numberOf(purchase, 'transactionDate') ?? 0,
    isPaid: !isPending(purchase),
    // A pack that is listed at all has not been used up, and nobody can buy another one before.
    isOpen: isConsumable || !flagOf(purchase, 'isAcknowledgedAndroid'),
    async finish() {
      const billing = billingModule();
      if (!billing) throw new Error('There is no store');
      await billing.finishTransaction({ purchase: purchase as Purchase, isConsumable });
    },
  };
}
