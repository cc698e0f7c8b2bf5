/*
 * German texts for approving an assistant's step in an app and following it to its end.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Progress lines are bare verbs with the assistant as the implied subject ("Tippt…"), while the
 * user is addressed with the informal "du".
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Diesen Schritt erlauben?',
  confirmDesc: 'Der Assistent braucht dein Okay, um in dieser App weiterzumachen.',
  deletesDesc: 'Dabei wird etwas in der App gelöscht.',
  confirmBtn: 'Erlauben',
  cancelBtn: 'Nicht erlauben',
  autoRunning: 'Geht los…',
  inputting: 'Tippt…',
  finalizing: 'Drückt…',
  sensing: 'Wartet auf die App…',
  scrolling: 'Scrollt…',
  verifying: 'Prüft…',
  processing: 'Läuft…',
  completed: 'Fertig',
  switchedManual: 'Du hast übernommen',
  cancelled: 'Gestoppt',
  smoothFinish: 'Nicht fertig geworden',
  cannotStart: 'Konnte nicht starten',
};
