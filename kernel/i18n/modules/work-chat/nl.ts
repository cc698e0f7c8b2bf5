/*
 * Dutch prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The verb "Vat … samen" wraps around the title, so the sentence cannot be cut at it.
  summarizeWorkPrompt: (title) => `Vat het werk ‘${title}’ samen en analyseer het grondig`,
  analyzeContentPrompt: 'Analyseer de inhoud van dit werk',
  defaultTitle: 'Huidig werk',
  prompts: [
    'Vat de kern en de hoogtepunten samen',
    'Schrijf een doordachte recensie',
    'Bedenk meer ideeën bij dit onderwerp',
  ],
};
