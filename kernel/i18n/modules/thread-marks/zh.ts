/*
 * Simplified Chinese wording for the storage, sync and answer notes, typed from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `oversizeMark` states both cause and result, too long and not synced, where the English gives
 * the cause.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: '仅存于本机',
  deviceMarkA11y: '这条消息仅保存在本机',
  oversizeMark: '内容过长，未同步',
  oversizeMarkA11y: '这条消息过长，无法同步，仅保存在本机',
  turnMark: '仅存于本机',
  turnMarkA11y: '这段对话仅保存在本机',
  turnMarkPartial: '部分仅存于本机',
  turnMarkPartialA11y: '这段对话的一部分仅保存在本机',
  offlineAnswer: '离线回答',
  cutAnswer: '回答不完整',
  deviceAnswer: '由本设备回答',
  unreached: '暂时联系不上助理',
  signInFirst: '登录后即可向助理提问',
  tooManyQuestions: '提问太频繁，请稍后再试',
  topUp: '充值',
};
