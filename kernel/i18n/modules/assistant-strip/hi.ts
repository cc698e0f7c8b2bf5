/*
 * Hindi text for finding an app; the sample questions have no keys, so only their position links
 * them to other languages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'ऐप ढूँढें',
  prompts: [
    'बिल बाँटने के लिए कौन-सा ऐप है?',
    'हफ़्ते की योजना बनाने में कौन-से ऐप मदद करेंगे?',
    'पढ़ाई के लिए कौन-सा ऐप अच्छा है?',
  ],
  searchPrefix: 'खोज: ',
};
