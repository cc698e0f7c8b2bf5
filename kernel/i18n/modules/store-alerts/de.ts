/*
 * German alert texts for store purchases that cannot go ahead, each a title with a message,
 * addressing the user as "du".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * These are ordinary quoted strings, so {service} and {code} stay in them as written; renaming
 * either would part it from the English text.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Gehört dir schon',
  alreadyOwnedMsg:
    'Du hast das schon im Store gekauft. Stell deine Käufe wieder her, um es hier zu nutzen.',
  skuNotFoundTitle: 'Nicht verfügbar',
  skuNotFoundMsg: 'Der Store bietet das gerade nicht an. Versuche es später noch einmal.',
  switchedAntomTitle: 'Zahlen über den Store geht hier nicht',
  switchedAntomMsg: 'Du kannst stattdessen mit Karte oder Wallet bezahlen.',
  serviceUnavailableTitle: '{service} ist nicht verfügbar',
  serviceUnavailableMsg:
    '{service} konnte das nicht abschließen ({code}). Versuche es später noch einmal.',
  okBtn: 'OK',
};
