import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { formatPrice } from '@/kernel/i18n/currency-quote';
import type { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { groupCount } from '@/kernel/i18n/group-amount';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { interpolate } from '@/kernel/i18n/translate';
import { effectiveBonus } from '@/kernel/payments/checkout/effective-bonus';
import { economicConfigStore } from '@/kernel/wallet/economy/config-store';
import { VIP_MICROAPP_FREE_QUOTA_USD } from '@/kernel/wallet/economy/micro-app-access';
import type { PaidTier } from './tier-looks';

const TIERS: readonly PaidTier[] = ['plus', 'pro', 'max', 'ultra'];

/** In which some languages count, and what they call it. */
const TEN_THOUSAND = 10_000;
const TEN_THOUSANDS = new Map([
  ['zh', '万'],
  ['zh-Hant', '萬'],
  ['ja', '万'],
  ['ko', '만'],
]);

export function shownTiers(plans: readonly MembershipPlan[]): readonly PaidTier[] {
  const sold = TIERS.filter((tier) => plans.some((plan) => plan.tier === tier));
  return sold.length > 0 ? sold : TIERS;
}

/** "14,400", or "1.4万" where people count so. */
export function compactCount(count: number, locale: string): string {
  const unit = TEN_THOUSANDS.get(normalizeSupportedLocale(locale));
  if (!unit || count < TEN_THOUSAND) return groupCount(count);
  return `${Number((count / TEN_THOUSAND).toFixed(1))}${unit}`;
}

/** What a month of a yearly plan costs. */
export function monthOfYear({ priceCny, priceUsd }: MembershipPlan, currency: string): string {
  const month = (price: number) => Math.round((price / 12) * 100) / 100;
  return formatPrice({ priceCny: month(priceCny), priceUsd: month(priceUsd) }, currency).display;
}

interface PerkTexts {
  tiers: typeof CHECKOUT_TEXTS.english.plans.tiers;
  picker: typeof CHECKOUT_TEXTS.english.picker;
}

/**
 * What a plan brings. The tier's own lines name its bonus and its free apps as they were when the app was made: the
 * plan's bonus, and the platform's setting of today, stand in their place.
 */
export function perksOf(
  plan: MembershipPlan,
  { tiers, picker }: PerkTexts,
  isStore: boolean,
  locale: string,
): { perks: string[]; freeApps: string | null } {
  const { tier, period } = plan;
  const bonusLine = period === 'yearly' ? picker.yearlyBonusPerk : picker.monthlyBonusPerk;
  const bonus = compactCount(effectiveBonus(plan, isStore), locale);
  const usd = economicConfigStore.getNumber(
    `vip.quota_usd.${tier}`,
    VIP_MICROAPP_FREE_QUOTA_USD[tier],
  );
  return {
    perks: [interpolate(bonusLine, { bonus }), ...tiers[tier].features.slice(2)],
    freeApps:
      usd > 0 ? interpolate(picker.microAppFreeQuotaPerk, { usd, credits: usd * 100 }) : null,
  };
}
