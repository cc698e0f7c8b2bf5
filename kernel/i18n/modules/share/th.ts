/*
 * Thai wording for the share feature: toasts for the possible outcomes, dialog titles and the
 * default report title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * ด้วย ("as well") appears in the Success texts and not in the Fallback ones, which mention just
 * the copy. {name} is a placeholder, so it stays in Latin letters with its braces.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'คัดลอกไปยังคลิปบอร์ดด้วยแล้ว',
  fallbackToast: 'คัดลอกไปยังคลิปบอร์ดแล้ว',
  failedToast: 'แชร์และคัดลอกไม่สำเร็จ โปรดลองอีกครั้ง',
  defaultReportTitle: 'รายงานการวิเคราะห์',
  exportReportDialog: 'แชร์รายงาน',
  reportShareSuccess: 'คัดลอกรายงานไว้ให้ด้วยแล้ว วางได้เลย',
  reportShareFallback: 'คัดลอกรายงานแล้ว วางได้เลย',
  shareAppDialog: 'แชร์ {name}',
  shareAppSuccess: 'คัดลอกข้อมูลแอปไว้ให้ด้วยแล้ว วางได้เลย',
  shareAppFallback: 'คัดลอกข้อมูลแอปแล้ว วางได้เลย',
  shareWorkDialog: 'แชร์ {name}',
  shareWorkSuccess: 'คัดลอกข้อความและลิงก์ไว้ให้ด้วยแล้ว วางได้เลย',
  shareWorkFallback: 'คัดลอกข้อความและลิงก์แล้ว วางได้เลย',
};
