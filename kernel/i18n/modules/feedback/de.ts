/*
 * German feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Idee', bug: 'Problem', ux: 'Bedienung', other: 'Sonstiges' },
  retryKept: 'Dein Feedback wurde nicht gesendet. Es bleibt als Entwurf erhalten.',
  submittedNotYours: 'Dein Feedback wurde vom vorherigen Konto gesendet',
  // For "A12" this gives "Danke! Deine Referenz: A12".
  successToast: (reference: string) => `Danke! Deine Referenz: ${reference}`,
  // Fits after a successful copy, as nothing is copied here.
  successToastCopied: (reference: string) => `Danke! Referenz ${reference} kopiert`,
};
