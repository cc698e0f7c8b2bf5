/*
 * Japanese feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'アイデア', bug: '不具合', ux: '使いやすさ', other: 'その他' },
  retryKept: 'フィードバックを送信できませんでした。下書きに保存しました。',
  submittedNotYours: 'フィードバックは前のアカウントから送信されました',
  successToast: (reference: string) => `ありがとうございます。受付番号：${reference}`,
  // No spaces surround the reference, since the particle を follows it directly.
  successToastCopied: (reference: string) =>
    `ありがとうございます。受付番号${reference}をコピーしました`,
};
