/*
 * French prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // Non-breaking spaces inside the guillemets stop a line break from separating them from the
  // title.
  summarizeWorkPrompt: (title) =>
    `Résume et analyse en profondeur la création «\u00a0${title}\u00a0»`,
  analyzeContentPrompt: 'Analyse le contenu de cette création',
  defaultTitle: 'Création actuelle',
  prompts: [
    'Résume les idées clés et les points forts',
    'Écris une critique réfléchie',
    'Développe des idées à partir de ce thème',
  ],
};
