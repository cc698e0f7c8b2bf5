/*
 * Swedish feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Idé', bug: 'Problem', ux: 'Användarvänlighet', other: 'Annat' },
  retryKept: 'Din feedback skickades inte. Den sparas som utkast.',
  submittedNotYours: 'Din feedback skickades från det tidigare kontot',
  // For "A12" this gives "Tack! Din referens: A12".
  successToast: (reference: string) => `Tack! Din referens: ${reference}`,
  // Reports a copy already made, so it must follow one.
  successToastCopied: (reference: string) => `Tack! Referensen ${reference} är kopierad`,
};
