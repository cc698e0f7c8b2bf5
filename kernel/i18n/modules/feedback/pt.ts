/*
 * Portuguese feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Ideia', bug: 'Problema', ux: 'Facilidade de uso', other: 'Outro' },
  retryKept: 'Seu feedback não foi enviado. Ele ficou salvo como rascunho.',
  submittedNotYours: 'Seu feedback foi enviado pela conta anterior',
  // The reference closes the sentence exactly as passed in.
  successToast: (reference: string) => `Obrigado! Sua referência: ${reference}`,
  // "copiada" agrees with "Referência", so any value fits.
  successToastCopied: (reference: string) => `Obrigado! Referência ${reference} copiada`,
};
