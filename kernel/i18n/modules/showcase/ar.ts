/*
 * Arabic showcase wording: app names, subject areas, and default and toast texts for the evolution
 * group.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * The nesting follows SHOWCASE_TEXTS, so groups and keys stay in English and just the values are
 * translated. daysUnit holds the plural word without a number.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'مخطط العطلات',
    ledger: 'دفتر الحسابات',
    todo: 'مدير المهام',
    current: 'التطبيق الحالي',
  },
  domains: {
    finance: 'المال والميزانية',
    focus: 'إدارة الوقت والتركيز',
    tasks: 'المهام والملاحظات',
    music: 'الموسيقى والأصوات',
    art: 'الإلهام والفنون البصرية',
    calc: 'الحساب والأدوات العلمية',
  },
  evolution: {
    defaultRequirement: 'تحسين وظائف التطبيق وتجربة استخدامه',
    defaultMemoItem: 'شراء خضار وفواكه طازجة',
    toastChart: 'تم تحديث لوحة الإحصاءات',
    toastExport: 'جارٍ تصدير تقرير CSV…',
    daysUnit: 'أيام',
  },
};
