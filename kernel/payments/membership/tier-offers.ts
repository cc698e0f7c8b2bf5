import type { MembershipTier } from '@/kernel/bff/membership';
import {
  MEMBERSHIP_TIER_RANK,
  type MembershipPlan,
} from '@/kernel/bff/pay-catalog/packs-and-plans';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';

type MembershipTexts = TextsOf<typeof MEMBERSHIP_TEXTS>;

/** The tiers that are no step down from the given one, which is null while the membership is not known. */
export function reachableTiers(
  plans: readonly MembershipPlan[],
  heldTier: MembershipTier | null,
): readonly MembershipPlan[] {
  if (heldTier === null) return plans;
  return plans.filter(({ tier }) => MEMBERSHIP_TIER_RANK[tier] >= MEMBERSHIP_TIER_RANK[heldTier]);
}

/** What taking the plan means to somebody of that tier. */
export function tierActionLabel(
  { tier, period }: MembershipPlan,
  heldTier: MembershipTier | null,
  texts: MembershipTexts,
): string {
  const step = heldTier ? MEMBERSHIP_TIER_RANK[tier] - MEMBERSHIP_TIER_RANK[heldTier] : 1;
  if (step > 0) return texts.upgrade;
  if (step < 0) return texts.changeTier;
  return period === 'yearly' ? texts.switchToYearly : texts.switchToMonthly;
}
