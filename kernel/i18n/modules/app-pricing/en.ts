import { defineTexts } from '@/kernel/i18n/define-texts';

export const APP_PRICING_TEXTS = defineTexts('appPricing', {
  estimateShare: 'You get {pts} credits a sale',
  activeShareRules:
    '• {pts} credits for you each time somebody buys a year of it\n• 10% of what its users spend on AI inside it\n• Credits can be used for creations or VIP time',
});
