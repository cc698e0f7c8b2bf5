/*
 * Hindi texts for membership plans, prices and renewal; word order differs from English, so each
 * function places its own arguments.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'मासिक',
  yearly: 'सालाना',
  basic: 'स्टैंडर्ड',
  basicBody: 'बनाना और खोजना, तुरंत शुरू करें',
  basicFeatures: [
    'हर तरह की रचना आज़माएँ',
    '“एक्सप्लोर” और सभी चैनल देखें',
    'पसंदीदा और रिकॉर्ड आपके साथ चलते हैं',
  ],
  current: 'मौजूदा',
  // The date leads the sentence and has no fallback, so it must not be empty here, unlike in
  // starts.
  renews: (date: string) => `${date} को रिन्यू होगा`,
  upgrade: 'अपग्रेड करें',
  switchToYearly: 'सालाना पर जाएँ',
  switchToMonthly: 'मासिक पर जाएँ',
  changeTier: 'इस लेवल पर जाएँ',
  saveNote: (amount: string) => `साल में ${amount} बचाएँ`,
  perMonth: (price: string) => `${price} / महीना`,
  savePercent: (percent: number) => `${percent}% बचाएँ`,
  yearlyPitch: (amount: string) => `सालाना पर जाएँ और ${amount} तक बचाएँ`,
  tierRetry: 'फिर से जाँचें',
  // An empty date gives the undated wording, "starts after the current plan", instead of a
  // sentence with its opening missing.
  starts: (date: string) => (date ? `${date} को शुरू होगा` : 'मौजूदा प्लान के बाद शुरू'),
  runsUntil: (tier: string, date: string) => `${tier} ${date} तक चलेगा। उसके बाद आप बदल सकते हैं।`,
};
