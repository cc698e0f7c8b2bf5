/*
 * Japanese wording for the create list: failed loads, undoing a removed favourite, retrying a row
 * and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * With a count of 5, listMore reads さらに5件表示, without spaces.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: '作品をまだ読み込めていません',
  unreadBody: '作品はすべて残っています。今回は取得できなかっただけです。もう一度お試しください。',
  unreadAction: '再読み込み',
  unstarFailed: 'お気に入りから外せませんでした。もう一度お試しください',
  unstarUndo: '元に戻す',
  unstarRestored: '元の位置に戻しました',
  unstarRestoreFailed: '元に戻せませんでした。もう一度お試しください',
  rowRetry: 'やり直す',
  rowRetrying: '待機中',
  listMore: 'さらに{count}件表示',
  listFold: '折りたたむ',
};
