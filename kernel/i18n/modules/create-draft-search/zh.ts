/*
 * Simplified Chinese wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * {q} takes curly quotes here, where the Traditional text uses corner brackets.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: '搜索你的草稿',
  emptyTitle: '没有匹配的草稿',
  emptyBody: '这里没有与“{q}”匹配的草稿。换个说法，或清除搜索查看全部。',
  emptyAction: '清除搜索',
  emptySearchAll: '在全部内容中搜索“{q}”',
  recentTitle: '最近搜索',
  recentClear: '清除',
};
