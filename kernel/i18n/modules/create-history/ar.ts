/*
 * Arabic wording for a history of the user's works: state labels, the end-of-list line, search and
 * recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * The count stands in brackets after the sentence, so the noun need not agree with it.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'الكل',
  running: 'قيد التنفيذ',
  done: 'مكتملة',
  failed: 'لم تكتمل',
  allLoaded: 'عُرضت كل أعمالك ({count})',
  searchPlaceholder: 'البحث في أعمالك',
  searchEmptyTitle: 'لا عمل يطابق هذه الكلمة',
  searchEmptyBody: 'لا شيء هنا يطابق «{q}». جرّب صياغة أخرى أو امسح البحث.',
  searchEmptyAction: 'مسح البحث',
  searchEverywhere: 'البحث عن «{q}» في كل مكان',
  recentTitle: 'عمليات البحث الأخيرة',
  recentClear: 'مسح',
};
