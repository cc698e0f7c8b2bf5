/*
 * Traditional Chinese wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * emptyBody also says that clearing the search shows every draft again.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: '搜尋你的草稿',
  emptyTitle: '沒有符合的草稿',
  emptyBody: '這裡沒有符合「{q}」的草稿。換個說法，或清除搜尋查看全部。',
  emptyAction: '清除搜尋',
  emptySearchAll: '在所有內容中搜尋「{q}」',
  recentTitle: '最近搜尋',
  recentClear: '清除',
};
