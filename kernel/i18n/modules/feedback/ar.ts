/*
 * Arabic feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'فكرة', bug: 'مشكلة', ux: 'سهولة الاستخدام', other: 'أخرى' },
  retryKept: 'لم تُرسل ملاحظاتك، وحُفظت كمسودة',
  submittedNotYours: 'أُرسلت ملاحظاتك من الحساب السابق',
  // Inserts the reference as given, with no check for an empty one.
  successToast: (reference: string) => `شكرًا لك! رقمك المرجعي: ${reference}`,
  // Claims the copy has already happened.
  successToastCopied: (reference: string) => `شكرًا لك! نُسخ الرقم المرجعي ${reference}`,
};
