/*
 * Portuguese text for finding an app, with questions on splitting a bill, planning a week and
 * studying.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Encontrar um app',
  prompts: [
    'Qual app divide uma conta?',
    'Quais apps me ajudam a planejar a semana?',
    'Qual app é bom para estudar?',
  ],
  searchPrefix: 'Procurando: ',
};
