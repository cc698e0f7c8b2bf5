/*
 * Swedish prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The same mark ” opens and closes the title, following Swedish usage: ”Luna”.
  summarizeWorkPrompt: (title) => `Sammanfatta och analysera verket ”${title}” på djupet`,
  analyzeContentPrompt: 'Analysera innehållet i det här verket',
  defaultTitle: 'Aktuellt verk',
  prompts: [
    'Sammanfatta huvudpunkterna och det bästa',
    'Skriv en genomtänkt recension',
    'Utveckla idéer utifrån ämnet',
  ],
};
