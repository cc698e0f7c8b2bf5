import { MEMBERSHIP_TIER_RANK } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { createCell } from '@/kernel/signals/cell';
import { isForWhoeverIsThere } from './account-mark';
import { isSubscription } from './purchase-evidence';
import type { StorePurchase } from './purchase-ports';
import { STORE_VIP_TIER_MAP } from './store-grants';

/** What buying a membership does to the one that the store renews already: it takes its place, or both are paid for. */
export interface PlanChange {
  running: StorePurchase;
  /** What is paid for stays until it ends; the other one begins then. */
  isLater: boolean;
}

/** The purchases that the store listed last. */
export const storePurchases = createCell<readonly StorePurchase[]>([]);

/** Null where nothing runs that would be replaced. */
export function planChange(productId: string, listed: readonly StorePurchase[]): PlanChange | null {
  const running = listed
    .filter((held) => isSubscription(held.productId) && isForWhoeverIsThere(held))
    .sort((one, other) => worthOf(other.productId) - worthOf(one.productId))[0];
  if (!running || gatewayProductId(running.productId) === gatewayProductId(productId)) return null;
  const worth = worthOf(productId);
  // A plan that this release doesn't know begins at once.
  return { running, isLater: worth > 0 && worth < worthOf(running.productId) };
}

/** A higher tier is worth more, and of one tier the year. */
function worthOf(productId: string): number {
  const plan = STORE_VIP_TIER_MAP.get(gatewayProductId(productId));
  return plan ? MEMBERSHIP_TIER_RANK[plan.tier] * 2 + (plan.period === 'yearly' ? 1 : 0) : 0;
}
