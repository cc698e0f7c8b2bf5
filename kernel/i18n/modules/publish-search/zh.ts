/*
 * Supplies the Simplified Chinese wording for searching one's own publications.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * Curly quotes enclose {q} here, unlike the corner brackets in the Traditional Chinese text.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: '搜索你发布的作品',
  emptyTitle: '没有匹配的作品',
  emptyBody: '你发布的作品里没有与“{q}”匹配的。换个说法，或清除搜索查看全部。',
  emptyAction: '清除搜索',
  emptySearchAll: '在全部内容中搜索“{q}”',
  recentTitle: '最近搜索',
  recentClear: '清除',
  all: '全部',
  queued: '即将上线',
  live: '已发布',
  shelved: '已下架',
  refresh: '刷新',
  refreshing: '正在刷新',
};
