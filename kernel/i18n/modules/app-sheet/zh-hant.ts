/*
 * Traditional Chinese wording for buying an app, with "算力" as the credit unit after each price.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: '用 {credits} 算力購買',
  buyNote: '可使用一年',
  insufficientCredits: '需要 {required} 算力，你有 {balance}',
  unlockedSuccess: '已購買，花費 {credits} 算力',
  buyFailed: '沒有買成，請稍後再試',
  bought: '已購買',
  ownApp: '你的應用程式',
};
