/*
 * Swedish wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * The same {pts} slot serves both texts, so they should be given the same amount.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Du får {pts} krediter per köp',
  activeShareRules:
    '• {pts} krediter till dig när någon köper den för ett år\n• 10 % av vad användarna lägger på AI i den\n• Krediterna kan du skapa med eller byta mot VIP-tid',
};
