/*
 * Dutch text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Ordinary and deep-thinking replies both cost 1 credit but keep separate rate keys, so either
 * price can change without affecting the other.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Wat het kost',
  productionReady: 'Actueel',
  pricingChat: 'Antwoord van de assistent',
  pricingChatRate: '1 credit',
  pricingCot: 'Antwoord na diep nadenken',
  pricingCotRate: '1 credit',
  pricingCode: 'Code maken',
  pricingCodeRate: '12 credits',
  pricingRefine: 'App verbeteren',
  pricingRefineRate: '10 credits',
  pricingTip: 'Een antwoord dat niet aankomt, kost niets.',
};
