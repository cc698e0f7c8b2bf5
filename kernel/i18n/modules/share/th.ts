import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'คัดลอกไปยังคลิปบอร์ดด้วยแล้ว',
  fallbackToast: 'คัดลอกไปยังคลิปบอร์ดแล้ว',
  failedToast: 'แชร์และคัดลอกไม่สำเร็จ โปรดลองอีกครั้ง',
  defaultReportTitle: 'รายงานการวิเคราะห์',
  exportReportDialog: 'แชร์รายงาน',
  reportShareSuccess: 'คัดลอกรายงานไว้ให้ด้วยแล้ว วางได้เลย',
  reportShareFallback: 'คัดลอกรายงานแล้ว วางได้เลย',
};
