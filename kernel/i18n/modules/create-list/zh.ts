/*
 * Simplified Chinese wording for the create list, covering failed loads, favourites, row retries
 * and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * A count of 5 gives 再显示 5 个.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: '作品还没有加载出来',
  unreadBody: '作品都还在，只是这次没有取到，请再试一次。',
  unreadAction: '重新加载',
  unstarFailed: '取消收藏失败，请再试一次',
  unstarUndo: '撤销',
  unstarRestored: '已放回原来的位置',
  unstarRestoreFailed: '没能放回去，请再试一次',
  rowRetry: '重做',
  rowRetrying: '排队中',
  listMore: '再显示 {count} 个',
  listFold: '收起',
};
