/*
 * Italian text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Number and noun are written together, '1 credito' but '10 crediti', so editing a rate means
 * checking the ending as well as the digits.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Quanto costa',
  productionReady: 'In vigore',
  pricingChat: 'Risposta dell’assistente',
  pricingChatRate: '1 credito',
  pricingCot: 'Risposta con ragionamento approfondito',
  pricingCotRate: '1 credito',
  pricingCode: 'Generazione di codice',
  pricingCodeRate: '12 crediti',
  pricingRefine: 'Miglioramento di un’app',
  pricingRefineRate: '10 crediti',
  pricingTip: 'Se la risposta non arriva, non costa nulla.',
};
