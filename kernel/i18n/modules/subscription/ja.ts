/*
 * Japanese texts for managing a store subscription and for store-opening failures.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'サブスクリプションを管理',
  manageHint: '変更と解約はストアで行えます',
  manageFailed:
    'この端末のストアにはこのサブスクリプションがありません。購入したストアで管理してください',
  manageFailedCopied:
    'ストアを開けませんでした。アドレスをコピーしたので、ブラウザで開いてください',
  // The spaces around the address separate it from Japanese text, which would otherwise run
  // straight into it.
  manageFailedAt: (address: string) => `ストアを開けませんでした。${address} を開いてください`,
  cancelFirst: '先に解約する',
  deleteKeepsSubscription:
    'アカウントを削除しても、ストアのサブスクリプションは終わりません。ストアで解約しないと支払いが続きます。',
};
