/*
 * Traditional Chinese wording for the create list, kept apart from the Simplified table because
 * terms differ as well as characters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * A count of 5 gives 再顯示 5 個.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: '作品還沒有載入',
  unreadBody: '作品都還在，只是這次沒有取得，請再試一次。',
  unreadAction: '重新載入',
  unstarFailed: '取消收藏失敗，請再試一次',
  unstarUndo: '復原',
  unstarRestored: '已放回原來的位置',
  unstarRestoreFailed: '沒能放回去，請再試一次',
  rowRetry: '重做',
  rowRetrying: '排隊中',
  listMore: '再顯示 {count} 個',
  listFold: '收合',
};
