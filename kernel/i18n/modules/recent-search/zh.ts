/*
 * Supplies Simplified Chinese messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * 暂时 marks the clearing as temporary.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: '已清除最近搜索',
  clearedThisRun: '已暂时清除，重启后可能会再次出现',
  clearMissed: '未能清除最近搜索',
  undo: '撤销',
  undoMissed: '未能恢复',
};
