/*
 * Defines the English purchase texts under the name 'appSheet'; the translations take their type
 * from this constant, so key changes affect them too.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const APP_SHEET_TEXTS = defineTexts('appSheet', {
  buy: 'Buy for {credits} credits',
  buyNote: 'Yours to use for one year',
  insufficientCredits: 'Not enough credits: this takes {required}, you have {balance}',
  unlockedSuccess: 'Bought for {credits} credits',
  buyFailed: 'The purchase didn’t go through — try again shortly',
  bought: 'Bought',
  ownApp: 'Your app',
});
