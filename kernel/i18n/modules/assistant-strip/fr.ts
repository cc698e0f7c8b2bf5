import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Trouver une app',
  prompts: [
    'Quelle app pour partager une addition\u00a0?',
    'Quelles apps m’aident à organiser ma semaine\u00a0?',
    'Quelle app est bien pour apprendre\u00a0?',
  ],
  searchPrefix: 'Recherche\u00a0: ',
};
