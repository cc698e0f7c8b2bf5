/*
 * Dutch text for finding an app, its sample questions listed in the same order as the English
 * ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Een app vinden',
  prompts: [
    'Welke app splitst een rekening?',
    'Welke apps helpen me mijn week te plannen?',
    'Welke app is goed om te leren?',
  ],
  searchPrefix: 'Zoeken naar: ',
};
