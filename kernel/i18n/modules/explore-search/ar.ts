/*
 * Arabic texts for searching within an explore channel, including empty results and recent
 * searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * Putting {count} after a colon avoids Arabic number agreement; resultOne words a single result.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'ابحث في هذه القناة',
  emptyTitle: 'لا نتائج في هذه القناة',
  emptyBody: 'لا شيء يطابق «{q}». جرّب كلمات أخرى أو امسح البحث لعرض القناة كاملة.',
  emptyAction: 'مسح البحث',
  resultSub: 'النتائج: {count}',
  recentTitle: 'عمليات البحث الأخيرة',
  recentClear: 'مسح',
  emptyAllContent: 'البحث عن «{q}» في كل المحتوى',
  resultOne: 'نتيجة واحدة',
};
