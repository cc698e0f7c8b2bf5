/*
 * French feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Idée', bug: 'Problème', ux: 'Facilité d’utilisation', other: 'Autre' },
  retryKept: 'Votre avis n’a pas été envoyé. Il est gardé en brouillon.',
  submittedNotYours: 'Votre avis a été envoyé depuis le compte précédent',
  // Makes no mention of copying, unlike the next message.
  successToast: (reference: string) => `Merci ! Votre référence : ${reference}`,
  // "copiée" agrees with the feminine "Référence", whatever the value.
  successToastCopied: (reference: string) => `Merci ! Référence ${reference} copiée`,
};
