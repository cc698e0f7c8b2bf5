/*
 * Simplified Chinese wording for the works history: state labels, the end-of-list line, and a
 * search with its no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * The measure word 个 links {count} to the noun, so keep their order.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: '全部',
  running: '进行中',
  done: '已完成',
  failed: '未完成',
  allLoaded: '已显示全部 {count} 个作品',
  searchPlaceholder: '搜索你的作品',
  searchEmptyTitle: '没有匹配的作品',
  searchEmptyBody: '这里没有与“{q}”匹配的作品。换个说法，或清除搜索查看全部。',
  searchEmptyAction: '清除搜索',
  searchEverywhere: '在全部内容中搜索“{q}”',
  recentTitle: '最近搜索',
  recentClear: '清除',
};
