/*
 * French wording for buying an app with credits, in the formal "vous" form. "Achetée" is feminine
 * because it agrees with "app".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Acheter pour {credits} crédits',
  buyNote: 'À utiliser pendant un an',
  insufficientCredits: 'Il faut {required} crédits, vous en avez {balance}',
  unlockedSuccess: 'Achetée pour {credits} crédits',
  buyFailed: 'L’achat n’a pas abouti. Réessayez dans un instant',
  bought: 'Achetée',
  ownApp: 'Votre app',
};
