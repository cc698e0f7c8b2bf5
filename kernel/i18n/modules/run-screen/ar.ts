/*
 * Arabic labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * testUrlPrefix ends at the colon, with no trailing space.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'اسأل المساعد',
  reloadApp: 'إعادة تحميل التطبيق',
  appReloaded: 'أُعيد تحميل التطبيق',
  copyTestUrl: 'نسخ عنوان الاختبار',
  testUrlPrefix: 'عنوان الاختبار:',
  testUrlCopied: 'تم نسخ العنوان',
  failedToCopy: 'تعذّر النسخ',
};
