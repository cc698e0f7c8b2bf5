/*
 * Holds the Japanese texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Stripe でのお支払い',
  checking: 'お支払いを確認しています…',
  paid: 'お支払いを確認しました',
  // Uses the full-width colon, which brings its own spacing.
  paidSum: (sum: string) => `お支払い額：${sum}`,
  paidBody: 'クレジットと会員特典をご利用いただけます。ありがとうございます！',
  cancelled: 'お支払いをキャンセルしました',
  cancelledBody: '請求は発生していません。いつでもプランを選び直せます。',
};
