/*
 * French texts for approving an assistant's step in an app, then showing its progress and result.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Autoriser cette étape\u00a0?',
  confirmDesc: 'L’assistant a besoin de votre accord pour continuer dans cette app.',
  deletesDesc: 'Un élément de l’app sera supprimé.',
  confirmBtn: 'Autoriser',
  cancelBtn: 'Refuser',
  autoRunning: 'Démarrage…',
  inputting: 'Saisie…',
  finalizing: 'Appui…',
  sensing: 'En attente de l’app…',
  scrolling: 'Défilement…',
  verifying: 'Vérification…',
  processing: 'En cours…',
  completed: 'Terminé',
  switchedManual: 'Vous avez pris la main',
  cancelled: 'Arrêté',
  smoothFinish: 'Impossible de terminer',
  cannotStart: 'Impossible de démarrer',
};
