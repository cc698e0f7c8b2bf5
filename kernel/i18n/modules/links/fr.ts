/*
 * French messages for payment results, returning to the app and unavailable content, using the
 * formal Votre.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Paiement confirmé',
  checkingOrder: 'Votre commande est en cours de vérification',
  returnedApp: 'De retour dans Orvanta',
  contentAway: 'Impossible d’ouvrir ce contenu pour le moment',
};
