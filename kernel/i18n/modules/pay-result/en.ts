/*
 * Defines the English payment result texts under 'payResult'; the translations take their type
 * from this object.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const PAY_RESULT_TEXTS = defineTexts('payResult', {
  title: 'Stripe payment',
  checking: 'Checking your payment…',
  paid: 'Payment confirmed',
  // The string annotation leaves currency formatting to the caller.
  paidSum: (sum: string) => `Paid: ${sum}`,
  paidBody: 'Your credits and membership are ready to use. Thank you!',
  cancelled: 'Payment cancelled',
  cancelledBody: 'You were not charged. You can pick a plan again at any time.',
});
