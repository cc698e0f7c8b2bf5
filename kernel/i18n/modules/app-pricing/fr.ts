/*
 * French wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Vous gagnez {pts} crédits par vente',
  activeShareRules:
    '• {pts} crédits pour vous à chaque achat d’une année\n• 10\u00a0% de ce que ses utilisateurs y dépensent en IA\n• Les crédits servent à créer ou à obtenir du temps VIP',
};
