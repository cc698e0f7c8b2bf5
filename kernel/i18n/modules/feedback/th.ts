/*
 * Thai feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'ไอเดีย', bug: 'ปัญหา', ux: 'ความง่ายในการใช้', other: 'อื่น ๆ' },
  retryKept: 'ส่งความคิดเห็นไม่สำเร็จ บันทึกเป็นฉบับร่างแล้ว',
  submittedNotYours: 'ส่งความคิดเห็นจากบัญชีก่อนหน้าแล้ว',
  // Holds whether or not the reference was copied.
  successToast: (reference: string) => `ขอบคุณ! หมายเลขอ้างอิง: ${reference}`,
  // The closing แล้ว marks the copy as done, so it must come first.
  successToastCopied: (reference: string) => `ขอบคุณ! คัดลอกหมายเลข ${reference} แล้ว`,
};
