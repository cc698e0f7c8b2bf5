import { WALLET_TEXTS } from '@/kernel/i18n/modules/wallet/en';
import { textsIn } from '@/kernel/i18n/texts';

const UNIT_SYMBOL = '⚡';

/** What a compute credit is called. */
export function useTaskPricing() {
  return PRICING;
}

const PRICING = {
  getCreditUnitName: (locale: string) => textsIn(locale, WALLET_TEXTS).creditUnitName,
  getCreditUnitSymbol: () => UNIT_SYMBOL,
};
