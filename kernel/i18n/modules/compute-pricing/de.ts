/*
 * German text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Rates are fixed text, not placeholders: 1, 1, 12 and 10 credits. A price change therefore means
 * editing these strings in each language file.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Was es kostet',
  productionReady: 'Aktuell',
  pricingChat: 'Antwort des Assistenten',
  pricingChatRate: '1 Credit',
  pricingCot: 'Antwort mit gründlichem Nachdenken',
  pricingCotRate: '1 Credit',
  pricingCode: 'Code erstellen',
  pricingCodeRate: '12 Credits',
  pricingRefine: 'App verbessern',
  pricingRefineRate: '10 Credits',
  pricingTip: 'Kommt keine Antwort an, kostet sie nichts.',
};
