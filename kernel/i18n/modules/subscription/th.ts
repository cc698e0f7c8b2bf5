/*
 * Supplies the Thai subscription texts, typed from the English table; both imports are type-only,
 * so loading this module does not load the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'จัดการการสมัครสมาชิก',
  manageHint: 'เปลี่ยนหรือยกเลิกได้ในสโตร์',
  manageFailed: 'การสมัครสมาชิกของคุณไม่ได้อยู่ในสโตร์ของอุปกรณ์นี้ จัดการได้จากที่ที่คุณซื้อ',
  manageFailedCopied: 'เปิดสโตร์ไม่ได้ คัดลอกที่อยู่ไว้แล้ว เปิดในเบราว์เซอร์ได้เลย',
  // Spells the address out in the message, whereas manageFailedCopied says it is already copied.
  manageFailedAt: (address: string) => `เปิดสโตร์ไม่ได้ ไปที่ ${address}`,
  cancelFirst: 'ยกเลิกการสมัครสมาชิกก่อน',
  deleteKeepsSubscription:
    'การลบบัญชีไม่ได้ยกเลิกการสมัครสมาชิกในสโตร์ โปรดยกเลิกที่นั่น ไม่อย่างนั้นจะถูกเรียกเก็บเงินต่อ',
};
