/*
 * Arabic texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * "أيضًا" (also) sets each Success text apart from its Fallback twin. Text and link take the dual
 * "وهما جاهزان", so naming a third item would change the grammar.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'تم النسخ إلى الحافظة أيضًا',
  fallbackToast: 'تم النسخ إلى الحافظة',
  failedToast: 'تعذّرت المشاركة والنسخ. حاول مرة أخرى',
  defaultReportTitle: 'تقرير التحليل',
  exportReportDialog: 'مشاركة التقرير',
  reportShareSuccess: 'تم نسخ التقرير أيضًا، وهو جاهز للصق',
  reportShareFallback: 'تم نسخ التقرير، وهو جاهز للصق',
  shareAppDialog: 'مشاركة {name}',
  shareAppSuccess: 'تم نسخ معلومات التطبيق أيضًا، وهي جاهزة للصق',
  shareAppFallback: 'تم نسخ معلومات التطبيق، وهي جاهزة للصق',
  shareWorkDialog: 'مشاركة {name}',
  shareWorkSuccess: 'تم نسخ النص والرابط أيضًا، وهما جاهزان للصق',
  shareWorkFallback: 'تم نسخ النص والرابط، وهما جاهزان للصق',
};
