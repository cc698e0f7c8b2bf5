/*
 * Indonesian prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The title sits mid-sentence, before "secara mendalam", so the quotes mark where it ends.
  summarizeWorkPrompt: (title) => `Tolong rangkum dan analisis karya “${title}” secara mendalam`,
  analyzeContentPrompt: 'Analisis isi karya ini',
  defaultTitle: 'Karya saat ini',
  prompts: [
    'Rangkum gagasan utama dan sorotannya',
    'Tulis ulasan yang matang',
    'Kembangkan ide dari topik ini',
  ],
};
