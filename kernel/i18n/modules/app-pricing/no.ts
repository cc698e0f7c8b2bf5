/*
 * Norwegian wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * One string holds three bullets, split by \n; keep both breaks when rewording.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Du får {pts} kreditter per salg',
  activeShareRules:
    '• {pts} kreditter til deg når noen kjøper den for et år\n• 10 % av det brukerne bruker på KI i den\n• Kreditter kan brukes til å lage noe eller til VIP-tid',
};
