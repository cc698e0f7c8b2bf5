/*
 * Holds the Vietnamese texts for a Stripe payment, from the check in progress to the confirmed or
 * cancelled outcome.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Thanh toán qua Stripe',
  checking: 'Đang kiểm tra thanh toán…',
  paid: 'Đã xác nhận thanh toán',
  // The sum is shown exactly as passed.
  paidSum: (sum: string) => `Đã trả: ${sum}`,
  paidBody: 'Tín dụng và gói hội viên đã sẵn sàng. Cảm ơn bạn!',
  cancelled: 'Đã hủy thanh toán',
  cancelledBody: 'Bạn không bị trừ tiền. Bạn có thể chọn lại bất cứ lúc nào.',
};
