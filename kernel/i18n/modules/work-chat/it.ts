/*
 * Italian prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // "la creazione" carries the article, so the wording fits a title of either gender or number.
  summarizeWorkPrompt: (title) => `Riassumi e analizza a fondo la creazione “${title}”`,
  analyzeContentPrompt: 'Analizza il contenuto di questa creazione',
  defaultTitle: 'Creazione attuale',
  prompts: [
    'Riassumi le idee principali e i punti forti',
    'Scrivi una recensione ragionata',
    'Sviluppa idee a partire da questo tema',
  ],
};
