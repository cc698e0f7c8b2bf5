/*
 * Italian text for finding an app; the curly apostrophe in "un’app" leaves the single-quoted
 * string open.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Trova un’app',
  prompts: [
    'Quale app divide il conto?',
    'Quali app mi aiutano a organizzare la settimana?',
    'Quale app va bene per studiare?',
  ],
  searchPrefix: 'Ricerca: ',
};
