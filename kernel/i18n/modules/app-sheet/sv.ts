/*
 * Swedish wording for buying an app with credits. The price placeholder is {credits}, but the
 * shortage text calls it {required}.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Köp för {credits} krediter',
  buyNote: 'Går att använda i ett år',
  insufficientCredits: 'Det kostar {required} krediter och du har {balance}',
  unlockedSuccess: 'Köpt för {credits} krediter',
  buyFailed: 'Köpet gick inte igenom. Försök igen om en stund',
  bought: 'Köpt',
  ownApp: 'Din app',
};
