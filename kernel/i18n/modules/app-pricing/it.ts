/*
 * Italian wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * The 10% is literal text, so a changed rate has to be edited here by hand.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Guadagni {pts} crediti a vendita',
  activeShareRules:
    '• {pts} crediti per te ogni volta che qualcuno ne compra un anno\n• Il 10% di quanto gli utenti spendono in IA al suo interno\n• Con i crediti puoi creare o ottenere tempo VIP',
};
