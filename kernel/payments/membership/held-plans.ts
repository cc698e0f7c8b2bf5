import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { isLessThan } from '@/kernel/wallet/guest-entitlement';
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
 * The plans that a guest can't buy now: while a better membership runs, they would pay and get nothing. For an account,
 * the server keeps a membership that begins later.
 */
export function waitingPlanIds(
  plans: readonly MembershipPlan[],
  {
    membershipTier: tier,
    membershipRenewsAt: renewsAt,
  }: Pick<WalletState, 'membershipTier' | 'membershipRenewsAt'>,
  isGuest: boolean,
): ReadonlySet<string> {
  const waiting = isGuest ? plans.filter((plan) => isLessThan({ tier, renewsAt }, plan)) : [];
  return new Set(waiting.map(({ id }) => id));
}

/** Also while nobody knows. */
export function mayHoldSubscription(
  plans: readonly MembershipPlan[],
  wallet: HeldMembership,
): boolean {
  return wallet.membershipSource === 'ready' || plans.some((plan) => holdsPlan(plan, wallet));
}
