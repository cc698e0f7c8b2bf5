/*
 * Dutch texts for approving an assistant's step in an app, then showing its progress and how it
 * ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Most ongoing steps are infinitives ("Typen…"), and `smoothFinish` says the step did not succeed,
 * despite its key.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Deze stap toestaan?',
  confirmDesc: 'De assistent heeft je toestemming nodig om verder te gaan in deze app.',
  deletesDesc: 'Hiermee wordt iets in de app verwijderd.',
  confirmBtn: 'Toestaan',
  cancelBtn: 'Niet toestaan',
  autoRunning: 'Starten…',
  inputting: 'Typen…',
  finalizing: 'Tikken…',
  sensing: 'Wachten op de app…',
  scrolling: 'Scrollen…',
  verifying: 'Controleren…',
  processing: 'Bezig…',
  completed: 'Klaar',
  switchedManual: 'Jij hebt het overgenomen',
  cancelled: 'Gestopt',
  smoothFinish: 'Niet gelukt',
  cannotStart: 'Kon niet starten',
};
