/*
 * Holds the Thai texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'ชำระเงินด้วย Stripe',
  checking: 'กำลังตรวจสอบการชำระเงิน…',
  paid: 'ยืนยันการชำระเงินแล้ว',
  // The colon separates label and amount, so the sum needs no Thai counter or currency word.
  paidSum: (sum: string) => `ชำระแล้ว: ${sum}`,
  paidBody: 'เครดิตและสิทธิ์สมาชิกของคุณพร้อมใช้แล้ว ขอบคุณ!',
  cancelled: 'ยกเลิกการชำระเงินแล้ว',
  cancelledBody: 'ไม่มีการเรียกเก็บเงิน คุณเลือกใหม่ได้ทุกเมื่อ',
};
