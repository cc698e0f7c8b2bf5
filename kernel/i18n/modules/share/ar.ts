import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'تم النسخ إلى الحافظة أيضًا',
  fallbackToast: 'تم النسخ إلى الحافظة',
  failedToast: 'تعذّرت المشاركة والنسخ. حاول مرة أخرى',
  defaultReportTitle: 'تقرير التحليل',
  exportReportDialog: 'مشاركة التقرير',
  reportShareSuccess: 'تم نسخ التقرير أيضًا، وهو جاهز للصق',
  reportShareFallback: 'تم نسخ التقرير، وهو جاهز للصق',
};
