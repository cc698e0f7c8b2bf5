/*
 * Hindi text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * क्रेडिट keeps one form after 1, 10 and 12, so a new rate changes only the digits in its string.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'कितना लगता है',
  productionReady: 'मौजूदा',
  pricingChat: 'असिस्टेंट का जवाब',
  pricingChatRate: '1 क्रेडिट',
  pricingCot: 'गहराई से सोचकर दिया जवाब',
  pricingCotRate: '1 क्रेडिट',
  pricingCode: 'कोड बनाना',
  pricingCodeRate: '12 क्रेडिट',
  pricingRefine: 'ऐप में सुधार',
  pricingRefineRate: '10 क्रेडिट',
  pricingTip: 'जवाब न मिले तो कोई क्रेडिट नहीं कटता।',
};
