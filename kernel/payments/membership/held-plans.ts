import type { MembershipTier } from '@/kernel/bff/membership';
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { isForWhoeverIsThere } from '@/kernel/payments/store/account-mark';
import { planChange } from '@/kernel/payments/store/plan-change';
import { productIdFor } from '@/kernel/payments/store/product-ids';
import type { StorePurchase } from '@/kernel/payments/store/purchase-ports';
import { STORE_VIP_TIER_MAP } from '@/kernel/payments/store/store-grants';
import { isLessThan } from '@/kernel/wallet/guest-record';
import type { WalletState } from '@/kernel/wallet/wallet-store';

type HeldMembership = Pick<WalletState, 'membershipTier' | 'membershipPeriod' | 'membershipSource'>;

/** What somebody has is not sold to them again. */
export function holdsPlan(
  { tier, period }: MembershipPlan,
  { membershipTier, membershipPeriod, membershipSource }: HeldMembership,
): boolean {
  if (membershipSource !== 'live' || tier !== membershipTier) return false;
  return membershipPeriod === 'none' || membershipPeriod === period;
}

export function heldPlanIds(
  plans: readonly MembershipPlan[],
  wallet: HeldMembership,
): ReadonlySet<string> {
  return new Set(plans.filter((plan) => holdsPlan(plan, wallet)).map(({ id }) => id));
}

/**
 * The better membership that has to end before a guest can buy the plan: until then, they would pay and get nothing. Null
 * for none. For an account, the server keeps a membership that begins later.
 */
export function waitingFor(
  plan: MembershipPlan,
  {
    membershipTier: tier,
    membershipRenewsAt: renewsAt,
  }: Pick<WalletState, 'membershipTier' | 'membershipRenewsAt'>,
  isGuest: boolean,
  listed: readonly StorePurchase[],
): MembershipTier | null {
  if (!isGuest) return null;
  // The phone's store renews one without telling, so that its list counts first.
  const change = planChange(productIdFor(plan.id), listed);
  const running = change?.isLater && gatewayProductId(change.running.productId);
  const renewed = running && STORE_VIP_TIER_MAP.get(running);
  if (renewed) return renewed.tier;
  const isListed = listed.some(
    (held) => isForWhoeverIsThere(held) && gatewayProductId(held.productId) === storeName(plan),
  );
  if (isListed && tier !== plan.tier) return plan.tier;
  return isLessThan({ tier, renewsAt }, plan) ? tier : null;
}

/** Also while nobody knows. */
export function mayHoldSubscription(
  plans: readonly MembershipPlan[],
  wallet: HeldMembership,
): boolean {
  return wallet.membershipSource === 'ready' || plans.some((plan) => holdsPlan(plan, wallet));
}

function storeName({ id }: MembershipPlan): string {
  return gatewayProductId(productIdFor(id));
}
