/*
 * Russian feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Идея', bug: 'Проблема', ux: 'Удобство', other: 'Другое' },
  retryKept: 'Отзыв не отправлен и сохранён как черновик',
  submittedNotYours: 'Отзыв отправлен из предыдущего аккаунта',
  // Names the value as a request number.
  successToast: (reference: string) => `Спасибо! Номер обращения: ${reference}`,
  // "скопирован" agrees with "Номер", so the reference needs no gender or case.
  successToastCopied: (reference: string) => `Спасибо! Номер обращения ${reference} скопирован`,
};
