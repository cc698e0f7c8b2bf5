/*
 * French alert texts for store purchase problems, written with the formal "vous" and keeping the
 * word "store" for the shop.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * Apostrophes in the text are typographic, so they do not end the single-quoted strings; a
 * straight one would need a backslash or other quotes.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Déjà à vous',
  alreadyOwnedMsg:
    'Vous avez déjà acheté cet article dans le store. Restaurez vos achats pour l’utiliser ici.',
  skuNotFoundTitle: 'Indisponible',
  skuNotFoundMsg: 'Le store ne propose pas cet article pour le moment. Réessayez plus tard.',
  switchedAntomTitle: 'Le paiement par le store n’est pas possible ici',
  switchedAntomMsg: 'Vous pouvez payer par carte ou portefeuille électronique.',
  serviceUnavailableTitle: '{service} est indisponible',
  serviceUnavailableMsg: '{service} n’a pas pu terminer l’opération ({code}). Réessayez plus tard.',
  okBtn: 'OK',
};
