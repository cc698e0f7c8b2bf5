/*
 * Defines the English seller-earnings texts that the translations take their type from.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * {pts} is a slot, whereas the 10% is fixed wording repeated in each translation.
 */
export const APP_PRICING_TEXTS = defineTexts('appPricing', {
  estimateShare: 'You get {pts} credits per sale',
  activeShareRules:
    '• You get {pts} credits each time someone buys a year of your app\n• You get 10% of what people spend on AI inside it\n• Spend your credits on creations or VIP time',
});
