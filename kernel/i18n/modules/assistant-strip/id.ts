/*
 * Indonesian text for finding an app: a title, three questions a user might ask, and a search
 * prefix with its own trailing space.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Cari aplikasi',
  prompts: [
    'Aplikasi apa untuk membagi tagihan?',
    'Aplikasi apa yang membantu merencanakan minggu ini?',
    'Aplikasi apa yang bagus untuk belajar?',
  ],
  searchPrefix: 'Mencari: ',
};
