/*
 * Traditional Chinese wording for the storage, sync and answer notes, typed from the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * Vocabulary differs from Simplified Chinese, not just the characters: `topUp` is "儲值" here, so
 * converting characters is not enough.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: '僅存於本機',
  deviceMarkA11y: '這則訊息僅保存在本機',
  oversizeMark: '內容過長，未同步',
  oversizeMarkA11y: '這則訊息過長，無法同步，僅保存在本機',
  turnMark: '僅存於本機',
  turnMarkA11y: '這段對話僅保存在本機',
  turnMarkPartial: '部分僅存於本機',
  turnMarkPartialA11y: '這段對話的一部分僅保存在本機',
  offlineAnswer: '離線回答',
  cutAnswer: '回答不完整',
  deviceAnswer: '由這部裝置回答',
  unreached: '暫時聯絡不上助理',
  signInFirst: '登入後即可向助理提問',
  tooManyQuestions: '提問太頻繁，請稍後再試',
  topUp: '儲值',
};
