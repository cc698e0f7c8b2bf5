/*
 * Turkish prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The case ending falls on "eseri", so no suffix has to be fitted to the title.
  summarizeWorkPrompt: (title) => `“${title}” adlı eseri özetle ve derinlemesine incele`,
  analyzeContentPrompt: 'Bu eserin içeriğini incele',
  defaultTitle: 'Geçerli eser',
  prompts: [
    'Ana fikirleri ve öne çıkanları özetle',
    'Düşünülmüş bir eleştiri yaz',
    'Bu konudan yeni fikirler geliştir',
  ],
};
