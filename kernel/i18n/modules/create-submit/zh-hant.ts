/*
 * Traditional Chinese submit messages, with {count} followed by the measure word 個.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: '正在同時創作 {count} 個作品',
  appQueued: '你的應用程式正在生成',
};
