/*
 * Norwegian texts for approving an assistant's step in an app, then showing its progress and how
 * it ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Progress lines are present-tense verbs without a subject ("Skriver…"), so they read as the
 * assistant's actions, not the user's.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Tillate dette trinnet?',
  confirmDesc: 'Assistenten trenger din tillatelse for å fortsette i denne appen.',
  deletesDesc: 'Dette sletter noe i appen.',
  confirmBtn: 'Tillat',
  cancelBtn: 'Ikke tillat',
  autoRunning: 'Starter…',
  inputting: 'Skriver…',
  finalizing: 'Trykker…',
  sensing: 'Venter på appen…',
  scrolling: 'Ruller…',
  verifying: 'Sjekker…',
  processing: 'Jobber med saken…',
  completed: 'Ferdig',
  switchedManual: 'Du har tatt over',
  cancelled: 'Stoppet',
  smoothFinish: 'Kunne ikke fullføre',
  cannotStart: 'Kunne ikke starte',
};
