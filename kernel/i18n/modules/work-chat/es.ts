/*
 * Spanish prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The title is inserted unchanged, so Luna gives «Luna» and an empty string leaves empty
  // guillemets.
  summarizeWorkPrompt: (title) => `Resume y analiza a fondo la creación «${title}»`,
  analyzeContentPrompt: 'Analiza el contenido de esta creación',
  defaultTitle: 'Creación actual',
  prompts: [
    'Resume las ideas principales y lo más destacado',
    'Escribe una reseña meditada',
    'Desarrolla ideas a partir de este tema',
  ],
};
