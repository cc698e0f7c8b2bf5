/*
 * Japanese texts for approving an assistant's step in an app, then showing its progress and
 * outcome.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Short actions end in "中…", while outcomes are full polite sentences, so running and finished
 * states read differently.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'この操作を許可しますか？',
  confirmDesc: 'アシスタントがこのアプリで操作を続けるには、許可が必要です。',
  deletesDesc: 'アプリ内のデータが削除されます。',
  confirmBtn: '許可',
  cancelBtn: '許可しない',
  autoRunning: '開始しています…',
  inputting: '入力中…',
  finalizing: 'タップ中…',
  sensing: 'アプリの応答を待っています…',
  scrolling: 'スクロール中…',
  verifying: '確認中…',
  processing: '処理中…',
  completed: '完了しました',
  switchedManual: '手動操作に切り替えました',
  cancelled: '停止しました',
  smoothFinish: '完了できませんでした',
  cannotStart: '開始できませんでした',
};
