/*
 * Dutch feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Idee', bug: 'Probleem', ux: 'Gebruiksgemak', other: 'Overig' },
  retryKept: 'Je feedback is niet verstuurd. Die blijft bewaard als concept.',
  submittedNotYours: 'Je feedback is verstuurd vanaf het vorige account',
  // For "A12" this gives "Bedankt! Je referentie: A12".
  successToast: (reference: string) => `Bedankt! Je referentie: ${reference}`,
  // Meant for after the copy, which the caller has to do.
  successToastCopied: (reference: string) => `Bedankt! Referentie ${reference} gekopieerd`,
};
