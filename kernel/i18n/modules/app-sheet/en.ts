import { defineTexts } from '@/kernel/i18n/define-texts';

export const APP_SHEET_TEXTS = defineTexts('appSheet', {
  buy: 'Buy for {credits} credits',
  buyNote: 'Yours to use for one year',
  insufficientCredits: 'This takes {required} credits, and you have {balance}',
  unlockedSuccess: 'Bought for {credits} credits',
  buyFailed: 'That was not bought — try again shortly',
  bought: 'Bought',
  ownApp: 'Your app',
});
