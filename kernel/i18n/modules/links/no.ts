/*
 * Norwegian messages for a confirmed payment, an order still being checked, returning and
 * unavailable content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Betalingen er bekreftet',
  checkingOrder: 'Bestillingen din kontrolleres fortsatt',
  returnedApp: 'Tilbake i Orvanta',
  contentAway: 'Dette innholdet kan ikke åpnes akkurat nå',
};
