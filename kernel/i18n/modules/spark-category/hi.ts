/*
 * Hindi action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * In send, इसका or इसकी agrees with the gender of the result, so recheck it when replacing a noun.
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'बनाएँ',
    visual: 'चित्र बनाएँ',
    music: 'धुन बनाएँ',
    video: 'फ़िल्माएँ',
    manga: 'कॉमिक बनाएँ',
    notes: 'लिखें',
    assistant: 'सेट करें',
  },
  send: {
    coding: 'इसका ऐप बनाएँ',
    visual: 'इसकी इमेज बनाएँ',
    music: 'इसका संगीत बनाएँ',
    video: 'इसका वीडियो बनाएँ',
    manga: 'इसकी कॉमिक बनाएँ',
    notes: 'इसका टेक्स्ट लिखें',
    assistant: 'इसका एजेंट बनाएँ',
  },
};
