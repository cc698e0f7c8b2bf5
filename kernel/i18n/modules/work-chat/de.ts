/*
 * German prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The title stays uninflected because "das Werk" carries the grammar: Faust gives „Faust“.
  summarizeWorkPrompt: (title) => `Fasse das Werk „${title}“ zusammen und analysiere es gründlich`,
  analyzeContentPrompt: 'Analysiere diesen Inhalt',
  defaultTitle: 'Aktuelles Werk',
  prompts: [
    'Kernaussagen und Höhepunkte zusammenfassen',
    'Eine durchdachte Kritik schreiben',
    'Ideen zu diesem Thema weiterspinnen',
  ],
};
