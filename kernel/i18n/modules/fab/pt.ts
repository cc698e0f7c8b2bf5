/*
 * Portuguese texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Prompts use "você" forms such as "Mostre", and {title} takes no article, so its gender doesn't
 * matter.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'este app',
  copilotTitle: 'Assistente',
  optGuide: 'Como se usa?',
  optAnalyze: 'Para que serve?',
  optRefine: 'Deixar melhor',
  promptGuide: 'Mostre como usar {title} (ID do app: {id}).',
  promptAnalyze: 'Olhe {title} com atenção: para que serve e o que falta?',
  promptRefine: 'Ajude a deixar {title} melhor. O que você mudaria primeiro?',
  refineApp: 'Melhorar app',
  openAssistant: 'Ajuda com este app',
};
