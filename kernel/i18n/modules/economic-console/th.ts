/*
 * Thai labels and toast messages for a console that adjusts REZA values, typed after the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * The figure 26 is typed by hand in both subtitle and categories.all, so a change in the number of
 * settings needs both edited.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'คอนโซลเศรษฐกิจ REZA',
  subtitle: 'ปรับค่า REZA แบบเรียลไทม์ (26 รายการ)',
  categories: {
    all: 'ค่าทั้งหมด (26)',
    dev_fee: 'การพัฒนาและราคา',
    creator_share: 'ส่วนแบ่งรายได้',
    cloud_service: 'บริการคลาวด์',
    lifecycle: 'อายุและวันหมดอายุ',
    vip_privilege: 'สิทธิพิเศษ VIP',
  },
  enterNewValue: 'ใส่ค่าใหม่…',
  cancel: 'ยกเลิก',
  save: 'บันทึก',
  tune: 'ปรับ',
  toastInvalidNumber: 'ใส่ตัวเลขที่ถูกต้อง',
  toastInvalidJson: 'รูปแบบ JSON ไม่ถูกต้อง',
  toastSuccess: 'เปลี่ยนและบันทึกแล้ว',
  toastFailed: 'เปลี่ยนไม่สำเร็จ',
};
