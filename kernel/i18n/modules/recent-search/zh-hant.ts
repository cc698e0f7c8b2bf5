/*
 * Supplies Traditional Chinese messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * 暫時 marks the clearing as temporary.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: '已清除最近搜尋',
  clearedThisRun: '已暫時清除，重新啟動後可能會再次出現',
  clearMissed: '無法清除最近搜尋',
  undo: '復原',
  undoMissed: '無法還原',
};
