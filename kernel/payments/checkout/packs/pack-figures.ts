import type { PowerCreditPack } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { formatPrice } from '@/kernel/i18n/currency-quote';

type ListPrice = readonly [cny: number, usd: number];

/** By the id of the pack, or by the name that the stores have for it. */
const LIST_PRICES = new Map<string, ListPrice>([
  ['credits.100', [10, 1.5]],
  ['credits.500', [20, 3]],
  ['pkg_starter', [88, 12]],
  ['credits.1000', [88, 12]],
  ['credits.2000', [188, 25]],
  ['pkg_value', [248, 36]],
  ['credits.5000', [248, 36]],
  ['pkg_pro', [888, 128]],
  ['credits.15000', [888, 128]],
  ['pkg_ultra', [2688, 388]],
  ['credits.50000', [2688, 388]],
  ['pkg_mega', [5888, 799]],
  ['credits.100000', [5888, 799]],
  ['pkg_enterprise', [9999, 1499]],
  ['credits.200000', [9999, 1499]],
]);

const TAG_COLORS = new Map([
  ['pkg_enterprise', '#06B6D4'],
  ['pkg_mega', '#3B82F6'],
  ['pkg_ultra', '#A855F7'],
]);

/** The bonus as a share of what is bought. */
export function bonusPercent({ credits }: PowerCreditPack, bonus: number): number {
  return credits > 0 ? Math.round((bonus / credits) * 100) : 0;
}

export function packListPrice({ id }: PowerCreditPack, currency: string): string | null {
  const price = LIST_PRICES.get(id);
  return price ? formatPrice({ priceCny: price[0], priceUsd: price[1] }, currency).display : null;
}

export function packTagColor({ id, popular }: PowerCreditPack): string {
  return TAG_COLORS.get(id) ?? (popular ? '#F59E0B' : '#10B981');
}
