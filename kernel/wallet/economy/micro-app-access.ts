import { economicConfigStore } from './config-store';
import { usdToCredits } from './conversions';

/** The yearly price up to which a tier uses micro-apps for nothing. */
export const VIP_MICROAPP_FREE_QUOTA_USD = {
  free: 0,
  plus: 2,
  pro: 5,
  max: 50,
  ultra: 100,
} as const;
/** For views that explain what members get. @public */
export const VIP_MICROAPP_FREE_QUOTA_CREDITS = {
  free: 0,
  plus: 200,
  pro: 500,
  max: 5000,
  ultra: 10_000,
} as const;

const PAID_TIERS = ['plus', 'pro', 'max', 'ultra'] as const;

export interface MicroAppAccess {
  isVipFree: boolean;
  isPurchased: boolean;
  canOpenDirectly: boolean;
  quotaUsd: number;
  quotaCredits: number;
  /** Nothing for an app that opens directly. */
  requiredCredits: number;
  /** The lowest tier that opens it for nothing. */
  recommendedUpgradeTier: (typeof PAID_TIERS)[number] | null;
}

export function evaluateMicroAppAccess(
  tier: string,
  priceUsd: number,
  purchased = false,
): MicroAppAccess {
  const price = Math.max(0, priceUsd);
  const quotaUsd = quotaOf(tier);
  const isFree = price === 0;
  const isCovered = isFree || (!purchased && price <= quotaUsd);
  const opens = isCovered || purchased;
  return {
    isVipFree: isCovered,
    isPurchased: purchased,
    canOpenDirectly: opens,
    quotaUsd,
    quotaCredits: usdToCredits(quotaUsd),
    requiredCredits: opens ? 0 : usdToCredits(price),
    recommendedUpgradeTier: opens
      ? null
      : (PAID_TIERS.find((paid) => quotaOf(paid) >= price) ?? null),
  };
}

function quotaOf(tier: string): number {
  const builtIn = new Map<string, number>(Object.entries(VIP_MICROAPP_FREE_QUOTA_USD)).get(tier);
  return economicConfigStore.getNumber(`vip.quota_usd.${tier}`, builtIn ?? 0);
}
