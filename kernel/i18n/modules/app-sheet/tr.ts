/*
 * Turkish wording for buying an app with credits. The ending is on "krediye", not on {credits}, so
 * it fits any number.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: '{credits} krediye satın al',
  buyNote: 'Bir yıl kullanabilirsin',
  insufficientCredits: '{required} kredi gerekiyor, sende {balance} var',
  unlockedSuccess: '{credits} krediye satın alındı',
  buyFailed: 'Satın alınamadı. Birazdan tekrar dene',
  bought: 'Satın alındı',
  ownApp: 'Senin uygulaman',
};
