/*
 * Thai benefits texts, where a space instead of a full stop separates the two sentences of the
 * retry message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'สิทธิประโยชน์สมาชิก',
  tierPending: 'กำลังตรวจสอบระดับสมาชิกของคุณ',
  tierUnreached: 'ตรวจสอบระดับสมาชิกของคุณไม่ได้',
  tierRetryUnreached: 'ยังตรวจสอบระดับสมาชิกของคุณไม่ได้ ลองอีกครั้งในอีกสักครู่',
};
