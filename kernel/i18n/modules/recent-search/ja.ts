/*
 * Supplies Japanese messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * clearedThisRun adds that a restart may bring them back.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: '最近の検索を消去しました',
  clearedThisRun: '消去しました。再起動すると元に戻ることがあります',
  clearMissed: '最近の検索を消去できませんでした',
  undo: '元に戻す',
  undoMissed: '元に戻せませんでした',
};
