/*
 * Defines the English feedback texts, whose type the other languages follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const FEEDBACK_TEXTS = defineTexts('feedback', {
  categories: { improve: 'Idea', bug: 'Problem', ux: 'Ease of use', other: 'Other' },
  retryKept: 'Your feedback wasn’t sent. It’s kept as a draft.',
  submittedNotYours: 'Your feedback was sent from the account you used before',
  // A function rather than a {placeholder}, so the compiler checks the argument.
  successToast: (reference: string) => `Thank you! Your reference: ${reference}`,
  successToastCopied: (reference: string) => `Thank you! Reference ${reference} copied`,
});
