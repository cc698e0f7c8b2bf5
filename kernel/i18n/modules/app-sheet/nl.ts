/*
 * Dutch wording for buying an app with credits. In the shortage text "er" stands for the credits,
 * so {balance} needs no noun.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Kopen voor {credits} credits',
  buyNote: 'Een jaar te gebruiken',
  insufficientCredits: 'Dit kost {required} credits en je hebt er {balance}',
  unlockedSuccess: 'Gekocht voor {credits} credits',
  buyFailed: 'De aankoop is niet gelukt. Probeer het zo opnieuw',
  bought: 'Gekocht',
  ownApp: 'Jouw app',
};
