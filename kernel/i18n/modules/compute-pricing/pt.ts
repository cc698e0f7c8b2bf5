/*
 * Portuguese wording for the credit price list: two kinds of answer, code generation and app
 * improvement, plus a note on answers that never arrive.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Number and noun form one string: 1 takes "crédito", 10 and 12 take "créditos".
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Quanto custa',
  productionReady: 'Em vigor',
  pricingChat: 'Resposta do assistente',
  pricingChatRate: '1 crédito',
  pricingCot: 'Resposta com raciocínio profundo',
  pricingCotRate: '1 crédito',
  pricingCode: 'Geração de código',
  pricingCodeRate: '12 créditos',
  pricingRefine: 'Melhoria de app',
  pricingRefineRate: '10 créditos',
  pricingTip: 'Se a resposta não chegar, você não paga nada.',
};
