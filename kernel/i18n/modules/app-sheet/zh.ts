/*
 * Simplified Chinese wording for buying an app; {required} is the price and {balance} what the
 * user holds.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: '用 {credits} 算力购买',
  buyNote: '可使用一年',
  insufficientCredits: '需要 {required} 算力，你有 {balance}',
  unlockedSuccess: '已购买，花费 {credits} 算力',
  buyFailed: '没有买成，请稍后再试',
  bought: '已购买',
  ownApp: '你的应用',
};
