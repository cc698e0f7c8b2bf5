/*
 * Korean wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * Curly quotes around {q} need no escaping inside the straight-quoted strings.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: '초안 검색',
  emptyTitle: '일치하는 초안이 없어요',
  emptyBody: '‘{q}’에 맞는 초안이 없어요. 다른 말로 찾거나 검색을 지워 보세요.',
  emptyAction: '검색 지우기',
  emptySearchAll: '전체에서 ‘{q}’ 검색',
  recentTitle: '최근 검색',
  recentClear: '지우기',
};
