/*
 * Norwegian prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // "det" refers back to "verket", not to the title, so the pronoun suits any title.
  summarizeWorkPrompt: (title) => `Oppsummer verket «${title}» og analyser det grundig`,
  analyzeContentPrompt: 'Analyser innholdet i dette verket',
  defaultTitle: 'Gjeldende verk',
  prompts: [
    'Oppsummer hovedpoengene og det beste',
    'Skriv en gjennomtenkt anmeldelse',
    'Utvikle ideer ut fra dette temaet',
  ],
};
