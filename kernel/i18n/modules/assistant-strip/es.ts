/*
 * Spanish text for finding an app, with sample questions in the English order: bill, week,
 * learning.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Encontrar una app',
  prompts: [
    '¿Qué app sirve para dividir una cuenta?',
    '¿Qué apps me ayudan a planear la semana?',
    '¿Qué app es buena para estudiar?',
  ],
  searchPrefix: 'Buscando: ',
};
