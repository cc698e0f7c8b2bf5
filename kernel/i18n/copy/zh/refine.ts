/*
 * Chinese texts for refining a request before it is sent.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';

export const zhRefine: CopyTree['refine'] = {
  label: '润色',
  hint: '发送前让你的需求更清晰，消息和笔记里仍保留原文。',
  hintA11y: '了解润色需求',
  working: '正在润色…',
  turnedOn: '发送前会先润色你的需求',
  turnedOff: '将按原文发送',
};
