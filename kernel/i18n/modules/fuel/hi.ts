/*
 * Hindi texts for a balance, its rates and the turns it still covers.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * "बार" stays the same after any number, so both run texts share one pattern.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit} का ब्योरा',
  subtitle: 'हर तरह की क्रिएशन की दर और बची बारियाँ',
  currentBalance: 'मौजूदा {unit} बैलेंस',
  costPerRun: 'हर बार {cost} {unit}',
  runsAvailable: '{count} बार और',
  signInToCreate: 'बनाने के लिए साइन इन करें',
  runAvailable: '1 बार और',
  left: '{count} बाकी',
  more: '{count} के लिए काफ़ी',
};
