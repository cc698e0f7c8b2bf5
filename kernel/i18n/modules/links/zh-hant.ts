/*
 * Traditional Chinese messages for payment results, returning to the app and unavailable content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: '付款成功',
  checkingOrder: '訂單仍在確認中',
  returnedApp: '已返回 Orvanta',
  contentAway: '目前無法開啟這則內容',
};
