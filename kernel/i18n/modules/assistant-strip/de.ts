/*
 * German text for finding an app; the prefix ends in a space so that text appended to it stays
 * separate.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'App finden',
  prompts: [
    'Welche App teilt eine Rechnung auf?',
    'Welche Apps helfen mir, meine Woche zu planen?',
    'Welche App ist gut zum Lernen?',
  ],
  searchPrefix: 'Suche nach: ',
};
