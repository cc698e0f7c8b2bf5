/*
 * Hindi texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Prompts address the assistant with informal "तुम" verbs such as "बताओ". The postposition "को"
 * stands apart, so {title} stays unchanged.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'यह ऐप',
  copilotTitle: 'असिस्टेंट',
  optGuide: 'इसे कैसे इस्तेमाल करें?',
  optAnalyze: 'यह किस काम का है?',
  optRefine: 'इसे बेहतर बनाएँ',
  promptGuide: 'मुझे बताओ कि {title} को कैसे इस्तेमाल करें (ऐप आईडी: {id})।',
  promptAnalyze: '{title} को ध्यान से देखो: यह किस काम का है और इसमें क्या कमी है?',
  promptRefine: '{title} को बेहतर बनाने में मेरी मदद करो। सबसे पहले क्या बदलोगे?',
  refineApp: 'ऐप बेहतर बनाएँ',
  openAssistant: 'इस ऐप के बारे में मदद',
};
