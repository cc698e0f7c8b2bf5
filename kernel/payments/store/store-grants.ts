/*
 * Turns the catalog's packs and plans into two lookup tables, one for credits and one for
 * memberships. Both are keyed by the gateway's product name, so callers must convert a store id
 * with `gatewayProductId` before they look anything up.
 */
import {
  MEMBERSHIP_PLANS,
  MEMBERSHIP_TIER_RANK,
  type MembershipPlan,
  POWER_CREDIT_PACKS,
} from '@/kernel/bff/pay-catalog/packs-and-plans';
import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import type { GuestGain } from '@/kernel/wallet/guest-record';
import { productIdForPack, productIdForPlan } from './product-ids';

type StoreMembership = Pick<MembershipPlan, 'tier' | 'period'>;

// What the phone's store sells brings what it did when this release was made: by the gateway's names.

const STORE_CREDIT_GRANTS: ReadonlyMap<string, number> = new Map([
  ...POWER_CREDIT_PACKS.map((pack) => {
    const { credits, storeBonusCredits } = pack;
    return [gatewayProductId(productIdForPack(pack)), credits + storeBonusCredits] as const;
  }),
  ...MEMBERSHIP_PLANS.map((plan) => {
    // A plan brings its bonus credits alone; a pack above brings its own credits plus the bonus.
    return [gatewayProductId(productIdForPlan(plan)), plan.storeBonusCredits] as const;
  }),
]);

export const STORE_VIP_TIER_MAP: ReadonlyMap<string, StoreMembership> = new Map(
  MEMBERSHIP_PLANS.map((plan) => {
    const { tier, period } = plan;
    return [gatewayProductId(productIdForPlan(plan)), { tier, period }];
  }),
);

/**
 * An unknown id gives 0 credits and no tier or period, because spreading undefined adds no fields.
 */
export function storeGain(productId: string): GuestGain {
  const credits = STORE_CREDIT_GRANTS.get(productId) ?? 0;
  return { credits, ...STORE_VIP_TIER_MAP.get(productId) };
}

/** The highest membership among these products; of two as high the first. */
export function bestMembership(productIds: readonly string[]): StoreMembership | null {
  let best: StoreMembership | null = null;
  for (const id of productIds) {
    const held = STORE_VIP_TIER_MAP.get(id);
    // Packs and unknown ids are passed over, so a list without any plan gives null.
    if (!held) continue;
    if (!best || MEMBERSHIP_TIER_RANK[held.tier] > MEMBERSHIP_TIER_RANK[best.tier]) best = held;
  }
  return best;
}
