/*
 * Simplified Chinese messages for payment results, returning to the app and unavailable content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: '支付成功',
  checkingOrder: '订单正在确认中',
  returnedApp: '已返回 Orvanta',
  contentAway: '暂时无法打开这条内容',
};
