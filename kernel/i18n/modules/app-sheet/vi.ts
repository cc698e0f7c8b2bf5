/*
 * Vietnamese wording for buying an app with credits. "Đã mua" marks a finished purchase, both
 * alone and before the price.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Mua với {credits} tín dụng',
  buyNote: 'Dùng được trong một năm',
  insufficientCredits: 'Cần {required} tín dụng, bạn có {balance}',
  unlockedSuccess: 'Đã mua với {credits} tín dụng',
  buyFailed: 'Chưa mua được. Hãy thử lại sau giây lát',
  bought: 'Đã mua',
  ownApp: 'Ứng dụng của bạn',
};
