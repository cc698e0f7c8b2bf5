/*
 * Italian texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Feminine forms such as "Migliorala" and "le manca" agree with "app", not with whatever {title}
 * holds.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'questa app',
  copilotTitle: 'Assistente',
  optGuide: 'Come si usa?',
  optAnalyze: 'A cosa serve?',
  optRefine: 'Migliorala',
  promptGuide: 'Mostrami come usare {title} (ID app: {id}).',
  promptAnalyze: 'Guarda bene {title}: a cosa serve e che cosa le manca?',
  promptRefine: 'Aiutami a migliorare {title}. Che cosa cambieresti per prima?',
  refineApp: 'Migliora app',
  openAssistant: 'Aiuto su questa app',
};
