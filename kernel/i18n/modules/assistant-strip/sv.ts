/*
 * Swedish text for finding an app, typed from the English table, with sample questions matched to
 * it by position.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Hitta en app',
  prompts: [
    'Vilken app delar upp en nota?',
    'Vilka appar hjälper mig att planera veckan?',
    'Vilken app är bra för att plugga?',
  ],
  searchPrefix: 'Söker efter: ',
};
