/*
 * Thai messages for a completed payment, an order being checked, returning and unavailable
 * content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'ชำระเงินสำเร็จแล้ว',
  checkingOrder: 'กำลังตรวจสอบคำสั่งซื้อของคุณ',
  returnedApp: 'กลับมาที่ Orvanta แล้ว',
  contentAway: 'ยังเปิดเนื้อหานี้ไม่ได้ในขณะนี้',
};
