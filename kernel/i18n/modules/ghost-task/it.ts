/*
 * Italian texts for approving an assistant's step in an app, then showing its progress and how it
 * ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Ongoing steps are noun phrases ("Scrittura…"), and the curly apostrophe in "L’assistente" needs
 * no escape inside single quotes.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Consentire questo passaggio?',
  confirmDesc: 'L’assistente ha bisogno del tuo consenso per continuare in questa app.',
  deletesDesc: 'Verrà eliminato qualcosa nell’app.',
  confirmBtn: 'Consenti',
  cancelBtn: 'Non consentire',
  autoRunning: 'Avvio…',
  inputting: 'Scrittura…',
  finalizing: 'Tocco…',
  sensing: 'In attesa dell’app…',
  scrolling: 'Scorrimento…',
  verifying: 'Verifica…',
  processing: 'In corso…',
  completed: 'Fatto',
  switchedManual: 'Ora hai tu il controllo',
  cancelled: 'Interrotto',
  smoothFinish: 'Non completato',
  cannotStart: 'Impossibile iniziare',
};
