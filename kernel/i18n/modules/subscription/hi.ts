/*
 * Hindi texts for managing a store subscription, with separate failures for a subscription held
 * elsewhere and a store that did not open.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'सदस्यता मैनेज करें',
  manageHint: 'इसे स्टोर में बदलें या रद्द करें',
  manageFailed: 'आपकी सदस्यता इस डिवाइस के स्टोर में नहीं है। जहाँ से खरीदी थी, वहीं मैनेज करें',
  manageFailedCopied: 'स्टोर नहीं खुला। उसका पता कॉपी हो गया है, ब्राउज़र में खोलें',
  // The address falls mid-sentence in Hindi, so the spaces around it keep it apart from the words.
  manageFailedAt: (address: string) => `स्टोर नहीं खुला। ${address} पर जाएँ`,
  cancelFirst: 'पहले सदस्यता रद्द करें',
  deleteKeepsSubscription:
    'खाता मिटाने से स्टोर की सदस्यता खत्म नहीं होती। उसे वहाँ रद्द करें, वरना पैसे कटते रहेंगे।',
};
