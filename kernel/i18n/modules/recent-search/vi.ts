/*
 * Supplies Vietnamese messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * "Tạm" marks the clearing as temporary, unlike the plain cleared message.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Đã xóa tìm kiếm gần đây',
  clearedThisRun: 'Đã tạm xóa, có thể hiện lại sau khi khởi động lại',
  clearMissed: 'Không thể xóa tìm kiếm gần đây',
  undo: 'Hoàn tác',
  undoMissed: 'Không thể khôi phục',
};
