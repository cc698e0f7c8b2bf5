/*
 * Vietnamese messages for a confirmed payment, an order being checked, returning and unavailable
 * content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Đã xác nhận thanh toán',
  checkingOrder: 'Đơn hàng của bạn vẫn đang được kiểm tra',
  returnedApp: 'Đã quay lại Orvanta',
  contentAway: 'Hiện chưa mở được nội dung này',
};
