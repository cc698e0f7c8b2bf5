/*
 * Spanish feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Idea', bug: 'Problema', ux: 'Facilidad de uso', other: 'Otro' },
  retryKept: 'Tus comentarios no se han enviado. Se han guardado como borrador.',
  submittedNotYours: 'Tus comentarios se han enviado desde la cuenta anterior',
  // Leaves the reference last, so no wording depends on it.
  successToast: (reference: string) => `¡Gracias! Tu referencia: ${reference}`,
  // "copiada" agrees with "Referencia", not with the inserted value.
  successToastCopied: (reference: string) => `¡Gracias! Referencia ${reference} copiada`,
};
