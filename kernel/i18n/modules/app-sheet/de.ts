/*
 * German wording for buying an app with credits, in the informal "du" form. A price of 20 gives
 * "Für 20 Credits kaufen".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Für {credits} Credits kaufen',
  buyNote: 'Ein Jahr lang nutzbar',
  insufficientCredits: 'Das kostet {required} Credits, du hast {balance}',
  unlockedSuccess: 'Für {credits} Credits gekauft',
  buyFailed: 'Der Kauf hat nicht geklappt. Versuche es gleich noch einmal',
  bought: 'Gekauft',
  ownApp: 'Deine App',
};
