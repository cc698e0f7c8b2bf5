import {
  MEMBERSHIP_TIERS,
  type MembershipPeriod,
  type MembershipTier,
} from '@/kernel/bff/membership';

// What can be bought, as long as the server has not said it.

interface Product {
  id: string;
  priceCny: number;
  priceUsd: number;
  /** Free credits in addition to those that were paid for. */
  bonusCredits: number;
  /** The same for a purchase in the phone's own store. */
  storeBonusCredits: number;
  popular?: boolean;
}

export interface PowerCreditPack extends Product {
  credits: number;
  /** A key of the pay texts, or a text that the server has sent. */
  tagKey?: string;
}

export interface MembershipPlan extends Product {
  tier: Exclude<MembershipTier, 'free'>;
  period: Exclude<MembershipPeriod, 'none'>;
  /** These are keys of the pay texts too, or texts. */
  titleKey: string;
  featureKeys: readonly string[];
}

/** A higher rank is a higher tier. */
export const MEMBERSHIP_TIER_RANK = Object.fromEntries(
  MEMBERSHIP_TIERS.map((tier, rank) => [tier, rank]),
) as Record<MembershipTier, number>;

export const POWER_CREDIT_PACKS: readonly PowerCreditPack[] = [
  pack('starter', 1000, 0, 69, 9.9),
  pack('value', 5000, 1000, 199, 29),
  { ...pack('pro', 15_000, 3750, 699, 99), popular: true },
  pack('ultra', 50_000, 15_000, 1999, 299),
  pack('mega', 100_000, 35_000, 4199, 599),
  pack('enterprise', 200_000, 80_000, 6999, 999),
];

export const MEMBERSHIP_PLANS: readonly MembershipPlan[] = [
  plan('plus', 'monthly', 200, 69, 9.9),
  plan('plus', 'yearly', 4800, 699, 99),
  plan('pro', 'monthly', 600, 199, 29),
  { ...plan('pro', 'yearly', 14_400, 1999, 299), popular: true },
  plan('max', 'monthly', 2000, 499, 69),
  plan('max', 'yearly', 48_000, 4699, 699),
  plan('ultra', 'monthly', 4000, 699, 99),
  plan('ultra', 'yearly', 96_000, 6999, 999),
];

function pack(
  name: string,
  credits: number,
  bonusCredits: number,
  priceCny: number,
  priceUsd: number,
): PowerCreditPack {
  return {
    id: `pkg_${name}`,
    credits,
    bonusCredits,
    storeBonusCredits: bonusCredits / 2,
    priceCny,
    priceUsd,
    tagKey: `pack${capitalise(name)}Tag`,
  };
}

function plan(
  tier: MembershipPlan['tier'],
  period: MembershipPlan['period'],
  bonusCredits: number,
  priceCny: number,
  priceUsd: number,
): MembershipPlan {
  const key = `plan${capitalise(tier)}`;
  const yearly = period === 'yearly';
  return {
    id: `${tier}_${yearly ? 'year' : 'month'}`,
    tier,
    period,
    bonusCredits,
    storeBonusCredits: bonusCredits / 2,
    priceCny,
    priceUsd,
    titleKey: `${key}${yearly ? 'Yearly' : 'Monthly'}Title`,
    featureKeys: [1, 2, 3].map((number) => `${key}${yearly ? 'Yearly' : ''}Feat${number}`),
  };
}

function capitalise(word: string): string {
  return word.charAt(0).toUpperCase() + word.slice(1);
}
