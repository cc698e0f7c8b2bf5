/*
 * Swedish messages for a confirmed payment, an order still being checked, returning and
 * unavailable content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Betalningen är bekräftad',
  checkingOrder: 'Din beställning kontrolleras fortfarande',
  returnedApp: 'Tillbaka i Orvanta',
  contentAway: 'Det här innehållet kan inte öppnas just nu',
};
