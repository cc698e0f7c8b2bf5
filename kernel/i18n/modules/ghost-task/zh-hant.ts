/*
 * Traditional Chinese texts for approving an assistant's step in an app, then showing its progress
 * and outcome.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * An app is "應用程式" throughout, unlike the shorter "应用" in the Simplified texts.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: '允許執行這個步驟嗎？',
  confirmDesc: '助理需要你的同意，才能在此應用程式中繼續操作。',
  deletesDesc: '這會刪除應用程式中的內容。',
  confirmBtn: '允許',
  cancelBtn: '不允許',
  autoRunning: '正在開始…',
  inputting: '正在輸入…',
  finalizing: '正在點按…',
  sensing: '等待應用程式回應…',
  scrolling: '正在捲動…',
  verifying: '正在檢查…',
  processing: '處理中…',
  completed: '已完成',
  switchedManual: '已由你接手',
  cancelled: '已停止',
  smoothFinish: '未能完成',
  cannotStart: '無法開始',
};
