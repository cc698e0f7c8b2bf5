/*
 * German wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * The rules say “sie” and “darin” without naming the app, so they need it as context.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Du bekommst {pts} Credits je Verkauf',
  activeShareRules:
    '• {pts} Credits für dich, wenn jemand sie für ein Jahr kauft\n• 10 % von dem, was Nutzer darin für KI ausgeben\n• Mit Credits kannst du etwas erstellen oder VIP-Zeit kaufen',
};
