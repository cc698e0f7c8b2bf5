/*
 * Arabic wording for searching one's drafts: the input hint, the no-match message with its ways
 * out, and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * Keep {q} verbatim; it marks the searched word.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'البحث في مسوداتك',
  emptyTitle: 'لا مسودة تطابق هذه الكلمة',
  emptyBody: 'لا شيء هنا يطابق «{q}». جرّب صياغة أخرى أو امسح البحث.',
  emptyAction: 'مسح البحث',
  emptySearchAll: 'البحث عن «{q}» في كل مكان',
  recentTitle: 'عمليات البحث الأخيرة',
  recentClear: 'مسح',
};
