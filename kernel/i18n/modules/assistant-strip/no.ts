/*
 * Norwegian text for finding an app; the colon and space in the prefix are part of the translated
 * string.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Finn en app',
  prompts: [
    'Hvilken app deler en regning?',
    'Hvilke apper hjelper meg å planlegge uken?',
    'Hvilken app er bra til å lære?',
  ],
  searchPrefix: 'Søker etter: ',
};
