/*
 * Supplies the Arabic wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * The count 26 is plain text in both subtitle and categories.all, so a change in the number of
 * settings means editing both strings.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'لوحة اقتصاد REZA',
  subtitle: 'ضبط قيم REZA مباشرة (26 إعدادًا)',
  categories: {
    all: 'كل القيم (26)',
    dev_fee: 'التطوير والأسعار',
    creator_share: 'تقاسم الأرباح',
    cloud_service: 'الخدمات السحابية',
    lifecycle: 'المدة والانتهاء',
    vip_privilege: 'مزايا VIP',
  },
  enterNewValue: 'أدخل قيمة جديدة…',
  cancel: 'إلغاء',
  save: 'حفظ',
  tune: 'ضبط',
  toastInvalidNumber: 'أدخل رقمًا صحيحًا',
  toastInvalidJson: 'صيغة JSON غير صحيحة',
  toastSuccess: 'تم تغيير القيمة وحفظها',
  toastFailed: 'تعذّر التغيير',
};
