/*
 * Supplies the French texts for the tab order, with typographic apostrophes that need no escaping
 * inside single quotes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'La barre d’onglets retrouve son ordre d’origine et celui que vous avez choisi est perdu. Rien d’autre ne change.',
  atDefault: 'Déjà dans l’ordre d’origine',
  // (2, 5, 'Chat') gives "Chat, position 2 sur 5".
  rowReading: (position: number, count: number, title: string) =>
    `${title}, position ${position} sur ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, en position ${position}`,
};
