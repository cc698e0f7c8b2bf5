/*
 * Arabic labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * Days and credits stand after a colon with no counted noun behind them, so the wording needs no
 * Arabic number agreement: 1 and 12 both fit.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'اشتراكاتي',
  subscriptionsBtn: 'الاشتراكات',
  emptyTitle: 'لم تشترِ أي تطبيق أو خدمة بعد',
  emptyHint: 'اشترِ تطبيقات أو خدمات سحابية برصيدك من مركز التطبيقات لتظهر هنا',
  daysRemaining: 'الأيام المتبقية: {days}',
  // The mark keeps year, month and day in their order.
  expiresAt: 'ينتهي في: \u200e{date}',
  paidAmount: 'المدفوع من رصيدك: {credits}',
  openApp: 'افتح التطبيق',
  serviceLabels: {
    annual: 'ترخيص سنوي',
    customDomain: 'نطاق خاص وشبكة CDN',
    vectorStorage: 'توسعة قاعدة المعرفة',
    dedicatedRuntime: 'بيئة تشغيل مخصصة',
    cloudSnapshot: 'نسخ سحابية',
    spotlightPin: 'مكان مميز',
    sourceExport: 'تصدير الشيفرة المصدرية',
    defaultService: 'خدمة سحابية',
  },
};
