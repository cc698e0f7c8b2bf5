/*
 * Russian text for finding an app; the prefix is a noun, "Поиск", so it fits whatever search text
 * follows.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Найти приложение',
  prompts: [
    'Какое приложение разделит счёт?',
    'Какие приложения помогут спланировать неделю?',
    'Какое приложение подойдёт для учёбы?',
  ],
  searchPrefix: 'Поиск: ',
};
