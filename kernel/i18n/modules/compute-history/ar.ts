/*
 * Provides the Arabic texts for the credit usage list, including relative times and the prompts
 * before clearing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Arabic nouns change form with the number, so validUntil sets the count after a colon, as in
 * "الأيام: 3", and one string fits all values. The credits and credit keys share one word.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'استخدام الرصيد',
  allApps: 'كل التطبيقات',
  filter: 'عرض تطبيق واحد فقط',
  defaultApp: 'تطبيق',
  appRefine: 'تحسين تطبيق',
  payPerUse: 'الدفع حسب الاستخدام',
  credits: 'رصيد',
  credit: 'رصيد',
  promptPrefix: 'طلبك:',
  justNow: 'الآن',
  minutesAgo: 'قبل {count} د',
  hoursAgo: 'قبل {count} س',
  expired: 'منتهي',
  validUntil: 'حتى {date} (الأيام: {days})',
  spent: 'الرصيد المستخدم',
  refines: 'التحسينات',
  apps: 'التطبيقات',
  emptyTitle: 'لم تستخدم أي رصيد بعد',
  emptyBody: 'يظهر هنا كل ما أنفقت عليه رصيدك.',
  clear: 'مسح',
  clearTitle: 'هل تريد مسح القائمة كلها؟',
  clearOneTitle: 'هل تريد مسح قائمة {name}؟',
  clearBody: 'ستختفي من هذا الجهاز، ويبقى رصيدك كما هو.',
  prices: 'الدفع حسب الاستخدام · عرض الأسعار',
};
