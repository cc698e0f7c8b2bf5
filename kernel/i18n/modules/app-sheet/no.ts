/*
 * Norwegian wording for buying an app with credits. With required 20 and balance 5, the shortage
 * text ends "og du har 5".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Kjøp for {credits} kreditter',
  buyNote: 'Kan brukes i ett år',
  insufficientCredits: 'Det koster {required} kreditter, og du har {balance}',
  unlockedSuccess: 'Kjøpt for {credits} kreditter',
  buyFailed: 'Kjøpet gikk ikke gjennom. Prøv igjen om litt',
  bought: 'Kjøpt',
  ownApp: 'Appen din',
};
