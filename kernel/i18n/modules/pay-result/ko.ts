/*
 * Holds the Korean texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Stripe 결제',
  checking: '결제를 확인하는 중…',
  paid: '결제가 확인되었어요',
  // The label before the colon avoids a particle after the amount.
  paidSum: (sum: string) => `결제 금액: ${sum}`,
  paidBody: '크레딧과 멤버십을 바로 사용할 수 있어요. 감사합니다!',
  cancelled: '결제를 취소했어요',
  cancelledBody: '청구된 금액은 없어요. 언제든 다시 선택할 수 있어요.',
};
