/*
 * Dutch wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * “Hem” and “er” stand for the app, so the rules rely on context to name it.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Je krijgt {pts} credits per verkoop',
  activeShareRules:
    '• {pts} credits voor jou als iemand hem voor een jaar koopt\n• 10% van wat gebruikers er aan AI uitgeven\n• Met credits kun je iets maken of VIP-tijd krijgen',
};
