/*
 * Norwegian feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Idé', bug: 'Problem', ux: 'Brukervennlighet', other: 'Annet' },
  retryKept: 'Tilbakemeldingen ble ikke sendt. Den er lagret som utkast.',
  submittedNotYours: 'Tilbakemeldingen ble sendt fra den forrige kontoen',
  // Promises nothing about the clipboard, so it holds without a copy.
  successToast: (reference: string) => `Takk! Referansen din: ${reference}`,
  // Says the copy is done; this function just builds the sentence.
  successToastCopied: (reference: string) => `Takk! Referansen ${reference} er kopiert`,
};
