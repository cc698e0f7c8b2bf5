/*
 * Swedish texts for approving an assistant's step in an app, then showing its progress and how it
 * ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Present-tense verbs mark running steps ("Skriver…"); the ellipsis is kept for those and left off
 * the outcomes.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Tillåta det här steget?',
  confirmDesc: 'Assistenten behöver ditt godkännande för att fortsätta i appen.',
  deletesDesc: 'Det här raderar något i appen.',
  confirmBtn: 'Tillåt',
  cancelBtn: 'Tillåt inte',
  autoRunning: 'Startar…',
  inputting: 'Skriver…',
  finalizing: 'Trycker…',
  sensing: 'Väntar på appen…',
  scrolling: 'Skrollar…',
  verifying: 'Kontrollerar…',
  processing: 'Jobbar på det…',
  completed: 'Klart',
  switchedManual: 'Du har tagit över',
  cancelled: 'Stoppat',
  smoothFinish: 'Kunde inte slutföras',
  cannotStart: 'Det gick inte att starta',
};
