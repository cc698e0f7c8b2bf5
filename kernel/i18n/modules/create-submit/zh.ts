/*
 * Simplified Chinese submit messages, with {count} followed by the measure word 个.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: '正在同时创作 {count} 个作品',
  appQueued: '你的应用正在生成',
};
