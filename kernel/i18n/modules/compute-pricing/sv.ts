/*
 * Swedish wording for the credit price list, from the heading down to the promise that an
 * undelivered answer costs nothing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Singular "kredit" goes with 1 and "krediter" with 10 and 12, so change number and noun together.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Vad det kostar',
  productionReady: 'Gäller nu',
  pricingChat: 'Svar från assistenten',
  pricingChatRate: '1 kredit',
  pricingCot: 'Svar med djupare tänkande',
  pricingCotRate: '1 kredit',
  pricingCode: 'Skapa kod',
  pricingCodeRate: '12 krediter',
  pricingRefine: 'Förbättra en app',
  pricingRefineRate: '10 krediter',
  pricingTip: 'Ett svar som inte kommer fram kostar ingenting.',
};
