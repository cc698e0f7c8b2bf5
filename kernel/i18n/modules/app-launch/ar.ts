/*
 * Arabic default title, subtitle, labels and update summary for AI-made apps; the strings hold no
 * placeholders.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'تطبيق بالذكاء الاصطناعي',
  defaultSubtitle: 'تطبيق ذكي أُنشئ في لحظات',
  kindLabel: 'فكرة ذكية',
  domainLabel: 'إنشاء ذكي',
  defaultEvolveSummary: 'تحديث الميزات',
  fallbackAppLabel: 'تطبيق',
};
