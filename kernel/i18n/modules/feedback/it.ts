/*
 * Italian feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Idea', bug: 'Problema', ux: 'Facilità d’uso', other: 'Altro' },
  retryKept: 'Il feedback non è stato inviato. È salvato come bozza.',
  submittedNotYours: 'Il feedback è stato inviato dall’account precedente',
  // Shows the reference without saying it was copied.
  successToast: (reference: string) => `Grazie! Il tuo riferimento: ${reference}`,
  // "copiato" agrees with the masculine "Riferimento", whatever the value.
  successToastCopied: (reference: string) => `Grazie! Riferimento ${reference} copiato`,
};
