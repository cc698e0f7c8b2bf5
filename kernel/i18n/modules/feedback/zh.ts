/*
 * Simplified Chinese feedback texts for categories, sending outcomes and thanks.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: '建议', bug: '问题', ux: '使用体验', other: '其他' },
  retryKept: '反馈未发送，已存为草稿',
  submittedNotYours: '反馈已用之前的账号发送',
  successToast: (reference: string) => `谢谢！反馈编号：${reference}`,
  // Spaces set the reference off from the Chinese text; for "A12" it reads 反馈编号 A12 已复制.
  successToastCopied: (reference: string) => `谢谢！反馈编号 ${reference} 已复制`,
};
