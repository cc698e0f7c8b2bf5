/*
 * Simplified Chinese texts for approving an assistant's step in an app, then showing its progress
 * and outcome.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * "正在" marks running steps and "已" finished ones, apart from the failures.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: '允许执行这一步吗？',
  confirmDesc: '助理需要你同意，才能在此应用中继续操作。',
  deletesDesc: '这会删除应用中的内容。',
  confirmBtn: '允许',
  cancelBtn: '不允许',
  autoRunning: '正在开始…',
  inputting: '正在输入…',
  finalizing: '正在点击…',
  sensing: '等待应用响应…',
  scrolling: '正在滚动…',
  verifying: '正在检查…',
  processing: '正在处理…',
  completed: '已完成',
  switchedManual: '已由你接手',
  cancelled: '已停止',
  smoothFinish: '未能完成',
  cannotStart: '未能开始',
};
