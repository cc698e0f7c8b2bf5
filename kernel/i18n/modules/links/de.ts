/*
 * German messages for payment results, returning to the app and unavailable content, using the
 * informal Deine.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Zahlung bestätigt',
  checkingOrder: 'Deine Bestellung wird noch geprüft',
  returnedApp: 'Zurück in Orvanta',
  contentAway: 'Dieser Inhalt lässt sich gerade nicht öffnen',
};
