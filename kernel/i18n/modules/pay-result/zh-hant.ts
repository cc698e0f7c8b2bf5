/*
 * Holds the Traditional Chinese texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Stripe 付款',
  checking: '正在確認付款…',
  paid: '付款成功',
  // The full-width colon needs no space after it.
  paidSum: (sum: string) => `實付金額：${sum}`,
  paidBody: '會員權益和算力已經可以使用，謝謝你！',
  cancelled: '已取消付款',
  cancelledBody: '沒有扣款，你隨時可以重新選擇方案。',
};
