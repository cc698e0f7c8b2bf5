/*
 * Norwegian wording for a price list of assistant answers and app building, typed from the English
 * table through imports that vanish at compile time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Rates are literal text, so a changed price means editing it here.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Hva det koster',
  productionReady: 'Gjelder nå',
  pricingChat: 'Svar fra assistenten',
  pricingChatRate: '1 kreditt',
  pricingCot: 'Svar med dypere tenkning',
  pricingCotRate: '1 kreditt',
  pricingCode: 'Lage kode',
  pricingCodeRate: '12 kreditter',
  pricingRefine: 'Forbedre en app',
  pricingRefineRate: '10 kreditter',
  pricingTip: 'Et svar som ikke kommer fram, koster ingenting.',
};
