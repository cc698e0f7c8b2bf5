import { COMPUTE_PRICING_DICT } from '@/kernel/i18n/modules/wallet/compute-pricing';
import { translate } from '@/kernel/i18n/translate';

const UNIT_SYMBOL = '⚡';

/** What a compute credit is called. */
export function useTaskPricing() {
  return PRICING;
}

const PRICING = {
  getCreditUnitName: (locale: string) => translate(COMPUTE_PRICING_DICT.creditUnitName, locale),
  getCreditUnitSymbol: () => UNIT_SYMBOL,
};
