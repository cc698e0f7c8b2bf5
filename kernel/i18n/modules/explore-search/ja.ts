/*
 * Japanese texts for searching within an explore channel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * The counter 件 suits any number, so resultOne matches resultSub with 1 filled in.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'このチャンネルを検索',
  emptyTitle: '一致する作品がありません',
  emptyBody:
    '「{q}」に一致する作品はありません。別の言葉で試すか、検索を消去してチャンネル全体を表示してください。',
  emptyAction: '検索をクリア',
  resultSub: '{count}件ヒット',
  recentTitle: '最近の検索',
  recentClear: 'クリア',
  emptyAllContent: 'すべてから「{q}」を検索',
  resultOne: '1件ヒット',
};
