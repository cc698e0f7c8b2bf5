/*
 * Dutch messages for payment results, returning to the app and unavailable content, using informal
 * Je.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Betaling bevestigd',
  checkingOrder: 'Je bestelling wordt nog gecontroleerd',
  returnedApp: 'Terug in Orvanta',
  contentAway: 'Deze inhoud kan nu niet worden geopend',
};
