/*
 * Defines the English price list text and the type its translations refer to.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Each rate string holds number and unit together, so singular '1 credit' and plural '12 credits'
 * are written out by hand.
 */
export const COMPUTE_PRICING_TEXTS = defineTexts('computePricing', {
  pricingTitle: 'What it costs',
  productionReady: 'Current',
  pricingChat: 'Assistant reply',
  pricingChatRate: '1 credit',
  pricingCot: 'Reply with deep thinking',
  pricingCotRate: '1 credit',
  pricingCode: 'Code generation',
  pricingCodeRate: '12 credits',
  pricingRefine: 'App edit',
  pricingRefineRate: '10 credits',
  pricingTip: 'A reply that doesn’t arrive costs nothing.',
});
