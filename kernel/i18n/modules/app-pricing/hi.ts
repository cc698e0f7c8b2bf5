/*
 * Hindi wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * With pts set to 50, estimateShare reads: हर बिक्री पर 50 क्रेडिट आपके.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'हर बिक्री पर {pts} क्रेडिट आपके',
  activeShareRules:
    '• जब भी कोई इसे एक साल के लिए खरीदे, {pts} क्रेडिट आपके\n• इसमें AI पर होने वाले खर्च का 10%\n• क्रेडिट से रचनाएँ बनाएँ या VIP समय लें',
};
