/*
 * Portuguese prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The title is copied in as given; quotation marks already inside it are not escaped.
  summarizeWorkPrompt: (title) => `Resuma e analise a fundo a criação “${title}”`,
  analyzeContentPrompt: 'Analise o conteúdo desta criação',
  defaultTitle: 'Criação atual',
  prompts: [
    'Resuma as ideias principais e os destaques',
    'Escreva uma resenha cuidadosa',
    'Desenvolva ideias a partir deste tema',
  ],
};
