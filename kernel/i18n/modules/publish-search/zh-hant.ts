/*
 * Supplies the Traditional Chinese wording for searching one's own publications.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * The corner brackets around {q} are part of the text; the marker itself must stay unchanged.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: '搜尋你發布的作品',
  emptyTitle: '沒有符合的作品',
  emptyBody: '你發布的作品裡沒有符合「{q}」的。換個說法，或清除搜尋查看全部。',
  emptyAction: '清除搜尋',
  emptySearchAll: '在所有內容中搜尋「{q}」',
  recentTitle: '最近搜尋',
  recentClear: '清除',
  all: '全部',
  queued: '即將上線',
  live: '已發布',
  shelved: '已下架',
  refresh: '重新整理',
  refreshing: '正在重新整理',
};
