/*
 * Japanese wording for the works history: state labels, the end-of-list line, and a search with
 * its no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * {count} is followed by the counter 件, so a count of 12 reads "全12件".
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'すべて',
  running: '作成中',
  done: '完了',
  failed: '未完了',
  allLoaded: '全{count}件を表示しました',
  searchPlaceholder: '作品を検索',
  searchEmptyTitle: '一致する作品がありません',
  searchEmptyBody:
    '「{q}」に一致する作品はありません。別の言葉で探すか、検索をクリアしてください。',
  searchEmptyAction: '検索をクリア',
  searchEverywhere: 'すべてから「{q}」を検索',
  recentTitle: '最近の検索',
  recentClear: 'クリア',
};
