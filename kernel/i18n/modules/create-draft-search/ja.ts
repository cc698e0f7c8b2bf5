/*
 * Japanese wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * Corner brackets 「」 mark off {q}, since Japanese puts no spaces between words.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: '下書きを検索',
  emptyTitle: '一致する下書きはありません',
  emptyBody: '「{q}」に一致する下書きはありません。別の言葉で探すか、検索をクリアしてください。',
  emptyAction: '検索をクリア',
  emptySearchAll: 'すべてから「{q}」を検索',
  recentTitle: '最近の検索',
  recentClear: 'クリア',
};
