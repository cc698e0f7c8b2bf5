/*
 * Dutch alert texts for store purchase problems, informal in tone, telling the user to restore
 * purchases, try later or pay differently.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * Both alerts that suggest retrying end in the same sentence, so a change to that wording belongs
 * in skuNotFoundMsg and serviceUnavailableMsg alike.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Al van jou',
  alreadyOwnedMsg:
    'Je hebt dit al in de store gekocht. Herstel je aankopen om het hier te gebruiken.',
  skuNotFoundTitle: 'Niet beschikbaar',
  skuNotFoundMsg: 'De store biedt dit nu niet aan. Probeer het later opnieuw.',
  switchedAntomTitle: 'Betalen via de store kan hier niet',
  switchedAntomMsg: 'Je kunt ook met een kaart of wallet betalen.',
  serviceUnavailableTitle: '{service} is niet beschikbaar',
  serviceUnavailableMsg: '{service} kon dit niet afronden ({code}). Probeer het later opnieuw.',
  okBtn: 'OK',
};
