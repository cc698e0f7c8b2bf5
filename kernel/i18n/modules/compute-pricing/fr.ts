/*
 * French text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * The amounts repeat those of the English table (1, 1, 12, 10) as literal text, so the two have to
 * be edited together to stay equal.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Les tarifs',
  productionReady: 'En vigueur',
  pricingChat: 'Réponse de l’assistant',
  pricingChatRate: '1 crédit',
  pricingCot: 'Réponse avec raisonnement approfondi',
  pricingCotRate: '1 crédit',
  pricingCode: 'Génération de code',
  pricingCodeRate: '12 crédits',
  pricingRefine: 'Amélioration d’une app',
  pricingRefineRate: '10 crédits',
  pricingTip: 'Une réponse qui n’arrive pas ne coûte rien.',
};
