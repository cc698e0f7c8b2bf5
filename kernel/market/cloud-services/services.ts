import type { MembershipTier } from '@/kernel/bff/membership';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { economicConfigStore } from '@/kernel/wallet/economy/config-store';

export type CloudServiceKey =
  | 'custom_domain'
  | 'vector_storage'
  | 'dedicated_runtime'
  | 'cloud_snapshot'
  | 'spotlight_pin'
  | 'source_export';

/** What a maker can buy for one of their apps. */
export interface CloudService {
  key: CloudServiceKey;
  icon: AppIconName;
  /** The setting of the platform that holds its cost. */
  configKey: string;
  /** Counts while the platform has set none. */
  defaultCost: number;
  periodUnit: 'yearly' | 'monthly' | 'days' | 'per_use';
  /** 0 for a single use. */
  periodDays: number;
}

export const CLOUD_SERVICES_CATALOG: readonly CloudService[] = [
  {
    key: 'custom_domain',
    icon: 'rocket',
    configKey: 'services.custom_domain_annual_credits',
    defaultCost: 500,
    periodUnit: 'yearly',
    periodDays: 365,
  },
  {
    key: 'vector_storage',
    icon: 'spark',
    configKey: 'services.vector_storage_expansion_credits',
    defaultCost: 100,
    periodUnit: 'yearly',
    periodDays: 365,
  },
  {
    key: 'dedicated_runtime',
    icon: 'bolt',
    configKey: 'services.dedicated_runtime_monthly_credits',
    defaultCost: 300,
    periodUnit: 'monthly',
    periodDays: 30,
  },
  {
    key: 'cloud_snapshot',
    icon: 'refresh',
    configKey: 'services.cloud_snapshot_annual_credits',
    defaultCost: 50,
    periodUnit: 'yearly',
    periodDays: 365,
  },
  {
    key: 'spotlight_pin',
    icon: 'star',
    configKey: 'services.spotlight_pin_weekly_credits',
    defaultCost: 200,
    periodUnit: 'days',
    periodDays: 7,
  },
  {
    key: 'source_export',
    icon: 'code',
    configKey: 'services.source_code_export_credits',
    defaultCost: 200,
    periodUnit: 'per_use',
    periodDays: 0,
  },
];

const DISCOUNT_PERCENT: Readonly<Record<MembershipTier, number>> = {
  free: 0,
  plus: 5,
  pro: 10,
  max: 15,
  ultra: 20,
};

interface ServicePricing {
  /** In whole credits, at least one. */
  finalCost: number;
  /** 0 for none. */
  discountPercent: number;
}

/** What a service costs somebody of that tier. */
export function getEffectiveServicePricing(
  { configKey, defaultCost }: Pick<CloudService, 'configKey' | 'defaultCost'>,
  tier: MembershipTier = 'free',
): ServicePricing {
  const discountPercent = DISCOUNT_PERCENT[tier];
  const baseCost = economicConfigStore.getNumber(configKey, defaultCost);
  // In whole percents: 0.85 times 50 may fall just below the half that is rounded up.
  const cost = Math.round((baseCost * (100 - discountPercent)) / 100);
  return { finalCost: Math.max(1, cost), discountPercent };
}

/** The service that a subscription is for; null for the use of an app, and for what the app does not know. */
export function serviceKeyOf(subscriptionType: string): CloudServiceKey | null {
  return CLOUD_SERVICES_CATALOG.find(({ key }) => subscriptionType.includes(key))?.key ?? null;
}
