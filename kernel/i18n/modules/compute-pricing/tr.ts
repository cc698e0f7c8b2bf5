/*
 * Turkish wording for the credit price list, ending with the rule that no credit is spent when no
 * answer arrives.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Turkish keeps the noun singular after a number, hence "12 kredi" beside "1 kredi".
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Ne kadar tutar?',
  productionReady: 'Geçerli',
  pricingChat: 'Asistan yanıtı',
  pricingChatRate: '1 kredi',
  pricingCot: 'Derin düşünmeli yanıt',
  pricingCotRate: '1 kredi',
  pricingCode: 'Kod oluşturma',
  pricingCodeRate: '12 kredi',
  pricingRefine: 'Uygulama düzenleme',
  pricingRefineRate: '10 kredi',
  pricingTip: 'Yanıt gelmezse kredi harcanmaz.',
};
