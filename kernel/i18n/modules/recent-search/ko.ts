/*
 * Supplies Korean messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * The full-sentence messages share the polite 어요 ending.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: '최근 검색어를 지웠어요',
  clearedThisRun: '지웠지만 앱을 다시 시작하면 다시 보일 수 있어요',
  clearMissed: '최근 검색어를 지우지 못했어요',
  undo: '실행 취소',
  undoMissed: '되돌리지 못했어요',
};
