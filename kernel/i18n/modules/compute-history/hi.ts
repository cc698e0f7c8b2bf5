/*
 * Hindi strings for the credit usage list: entry labels, relative times, the empty state and the
 * prompts for clearing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * The tokens in braces stay in Latin letters and move with Hindi word order, so {date} comes
 * before तक and a count of 5 reads '5 मिनट पहले'.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'क्रेडिट का इस्तेमाल',
  allApps: 'सभी ऐप',
  filter: 'सिर्फ़ एक ऐप देखें',
  defaultApp: 'ऐप',
  appRefine: 'ऐप में सुधार',
  payPerUse: 'हर बार का भुगतान',
  credits: 'क्रेडिट',
  credit: 'क्रेडिट',
  promptPrefix: 'आपने पूछा:',
  justNow: 'अभी-अभी',
  minutesAgo: '{count} मिनट पहले',
  hoursAgo: '{count} घंटे पहले',
  expired: 'समय खत्म',
  validUntil: '{date} तक ({days} दिन)',
  spent: 'खर्च हुए क्रेडिट',
  refines: 'ऐप में सुधार',
  apps: 'ऐप',
  emptyTitle: 'अभी कुछ खर्च नहीं हुआ',
  emptyBody: 'आप जिस पर भी क्रेडिट खर्च करेंगे, वह यहाँ दिखेगा।',
  clear: 'मिटाएँ',
  clearTitle: 'पूरी सूची मिटाएँ?',
  clearOneTitle: '{name} की सूची मिटाएँ?',
  clearBody: 'यह इस डिवाइस से हट जाएगी। आपका बैलेंस वही रहेगा।',
  prices: 'हर बार का भुगतान · कीमतें देखें',
};
