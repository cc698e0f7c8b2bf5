import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'cette app',
  copilotTitle: 'Assistant',
  optGuide: 'Comment l’utiliser ?',
  optAnalyze: 'À quoi sert-elle ?',
  optRefine: 'L’améliorer',
  promptGuide: 'Montre-moi comment utiliser {title} (ID de l’app : {id}).',
  promptAnalyze: 'Regarde {title} de près : à quoi sert cette app, et que lui manque-t-il ?',
  promptRefine: 'Aide-moi à améliorer {title}. Que changerais-tu en premier ?',
  refineApp: 'Améliorer l’app',
  openAssistant: 'Aide sur cette app',
};
