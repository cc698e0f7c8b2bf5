/*
 * Spanish text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * A rate that moves from 1 to a higher number also needs the plural, as '1 crédito' against '12
 * créditos' shows, because nothing here computes it.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Cuánto cuesta',
  productionReady: 'Vigente',
  pricingChat: 'Respuesta del asistente',
  pricingChatRate: '1 crédito',
  pricingCot: 'Respuesta con razonamiento profundo',
  pricingCotRate: '1 crédito',
  pricingCode: 'Generación de código',
  pricingCodeRate: '12 créditos',
  pricingRefine: 'Mejora de una app',
  pricingRefineRate: '10 créditos',
  pricingTip: 'Si la respuesta no llega, no cuesta nada.',
};
