/*
 * Arabic texts for searching one's own publications, with their filters and refresh labels.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * `{q}` marks the searched words and must stay in Latin letters, though the text around it runs
 * right to left.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'البحث في منشوراتك',
  emptyTitle: 'لا شيء مطابق هنا',
  emptyBody: 'لا شيء مما نشرته يطابق «{q}». جرّب كلمات أخرى، أو امسح البحث لعرض الكل.',
  emptyAction: 'مسح البحث',
  emptySearchAll: 'البحث عن «{q}» في كل مكان',
  recentTitle: 'عمليات البحث الأخيرة',
  recentClear: 'مسح',
  all: 'الكل',
  queued: 'تُنشر قريبًا',
  live: 'منشورة',
  shelved: 'تم سحبها',
  refresh: 'تحديث',
  refreshing: 'جارٍ التحديث',
};
