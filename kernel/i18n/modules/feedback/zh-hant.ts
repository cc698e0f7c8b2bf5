/*
 * Traditional Chinese feedback texts for categories, sending outcomes and thanks.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: '建議', bug: '問題', ux: '使用體驗', other: '其他' },
  retryKept: '意見未傳送，已存為草稿',
  submittedNotYours: '意見已用先前的帳號傳送',
  successToast: (reference: string) => `謝謝！意見編號：${reference}`,
  // 已複製 says the number is already copied, so the copy must come first.
  successToastCopied: (reference: string) => `謝謝！意見編號 ${reference} 已複製`,
};
