/*
 * Traditional Chinese wording for the works history: state labels, the end-of-list line, and a
 * search with its no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * The measure word 個 must follow {count}, as in "12 個作品".
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: '全部',
  running: '進行中',
  done: '已完成',
  failed: '未完成',
  allLoaded: '已顯示全部 {count} 個作品',
  searchPlaceholder: '搜尋你的作品',
  searchEmptyTitle: '沒有符合的作品',
  searchEmptyBody: '這裡沒有符合「{q}」的作品。換個說法，或清除搜尋查看全部。',
  searchEmptyAction: '清除搜尋',
  searchEverywhere: '在所有內容中搜尋「{q}」',
  recentTitle: '最近搜尋',
  recentClear: '清除',
};
