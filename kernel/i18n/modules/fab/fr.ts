/*
 * French texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'cette app',
  copilotTitle: 'Assistant',
  optGuide: 'Comment l’utiliser\u00a0?',
  optAnalyze: 'À quoi sert-elle\u00a0?',
  optRefine: 'L’améliorer',
  promptGuide: 'Montre-moi comment utiliser {title} (ID de l’app\u00a0: {id}).',
  promptAnalyze:
    'Regarde {title} de près\u00a0: à quoi sert cette app, et que lui manque-t-il\u00a0?',
  promptRefine: 'Aide-moi à améliorer {title}. Que changerais-tu en premier\u00a0?',
  refineApp: 'Améliorer l’app',
  openAssistant: 'Aide sur cette app',
};
