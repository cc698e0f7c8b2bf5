import { isStoreIapSurface } from '@/kernel/platform/store-surface';
import {
  MEMBERSHIP_PLANS,
  type MembershipPlan,
  POWER_CREDIT_PACKS,
  type PowerCreditPack,
} from './packs-and-plans';

const TIER_WORDS = ['ultra', 'max', 'pro', 'plus'];

/** The packs to show. Where people pay through the phone's store, only the packs that it knows can be sold. */
export function overlayPacks(packs: readonly PowerCreditPack[] = []): readonly PowerCreditPack[] {
  const sold = isStoreIapSurface() ? packs.filter(isInStore) : packs;
  return sold.length > 0 ? sold : POWER_CREDIT_PACKS;
}

export function overlayPlans(plans: readonly MembershipPlan[] = []): readonly MembershipPlan[] {
  return plans.length > 0 ? plans : MEMBERSHIP_PLANS;
}

/** The id in the list that was meant, which may be another service's name for the same plan. */
export function pickId(
  ids: readonly string[],
  wanted: string | undefined,
  fallback: string,
): string {
  const meant = wanted && (ids.find((id) => id === wanted) ?? ids.find((id) => isSame(id, wanted)));
  if (meant) return meant;
  return ids.includes(fallback) ? fallback : (ids[0] ?? fallback);
}

function isInStore({ id, credits }: PowerCreditPack): boolean {
  return POWER_CREDIT_PACKS.some((pack) => pack.id === id || pack.credits === credits);
}

function isSame(id: string, wanted: string): boolean {
  const [one, other] = [id.toLowerCase(), wanted.toLowerCase()];
  if (one === other) return true;
  const sharesTier = TIER_WORDS.some((word) => one.includes(word) && other.includes(word));
  return sharesTier && one.includes('year') === other.includes('year');
}
