/*
 * Hindi feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'सुझाव', bug: 'समस्या', ux: 'इस्तेमाल में आसानी', other: 'अन्य' },
  retryKept: 'आपका फ़ीडबैक नहीं भेजा गया। वह ड्राफ़्ट में सेव है।',
  submittedNotYours: 'आपका फ़ीडबैक पिछले खाते से भेजा गया',
  // The reference goes in unchanged, after the colon.
  successToast: (reference: string) => `धन्यवाद! आपका रेफ़रेंस: ${reference}`,
  // States that copying is done, so the caller must have copied first.
  successToastCopied: (reference: string) => `धन्यवाद! रेफ़रेंस ${reference} कॉपी हो गया`,
};
