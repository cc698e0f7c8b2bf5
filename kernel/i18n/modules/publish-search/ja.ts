/*
 * Japanese texts for searching one's own published works.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * `{q}` stands before the verb in `emptySearchAll`, as Japanese word order needs; its spelling
 * stays the same.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: '公開した作品を検索',
  emptyTitle: '一致する作品がありません',
  emptyBody:
    '「{q}」に一致する公開作品はありません。別の言葉で試すか、検索を消去してすべて表示してください。',
  emptyAction: '検索をクリア',
  emptySearchAll: 'すべてから「{q}」を検索',
  recentTitle: '最近の検索',
  recentClear: 'クリア',
  all: 'すべて',
  queued: 'まもなく公開',
  live: '公開中',
  shelved: '公開停止',
  refresh: '更新',
  refreshing: '更新中',
};
