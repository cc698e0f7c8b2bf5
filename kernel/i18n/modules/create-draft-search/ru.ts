/*
 * Russian wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * "По запросу «{q}»" quotes the query as typed, so the word needs no case ending.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Поиск по черновикам',
  emptyTitle: 'Подходящих черновиков нет',
  emptyBody: 'По запросу «{q}» здесь ничего нет. Попробуйте другие слова или очистите поиск.',
  emptyAction: 'Очистить поиск',
  emptySearchAll: 'Искать «{q}» везде',
  recentTitle: 'Недавние запросы',
  recentClear: 'Очистить',
};
