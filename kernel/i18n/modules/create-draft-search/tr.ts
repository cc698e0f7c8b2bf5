/*
 * Turkish wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * "ile" stands as a separate word after {q}, so no suffix has to fit the searched word.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Taslaklarında ara',
  emptyTitle: 'Eşleşen taslak yok',
  emptyBody: '“{q}” ile eşleşen bir şey yok. Başka sözcükler dene ya da aramayı temizle.',
  emptyAction: 'Aramayı temizle',
  emptySearchAll: 'Her yerde “{q}” ara',
  recentTitle: 'Son aramalar',
  recentClear: 'Temizle',
};
