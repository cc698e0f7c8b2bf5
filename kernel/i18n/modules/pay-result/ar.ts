/*
 * Holds the Arabic texts for a Stripe payment being checked, confirmed or cancelled.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'الدفع عبر Stripe',
  checking: 'جارٍ التحقق من الدفع…',
  paid: 'تم تأكيد الدفع',
  // The sum follows the label in the string; right-to-left display is left to the renderer.
  paidSum: (sum: string) => `المبلغ المدفوع: ${sum}`,
  paidBody: 'رصيدك وعضويتك جاهزان للاستخدام. شكرًا لك!',
  cancelled: 'تم إلغاء الدفع',
  cancelledBody: 'لم يُخصم أي مبلغ. يمكنك اختيار باقة في أي وقت.',
};
