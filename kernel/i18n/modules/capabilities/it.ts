/*
 * Italian texts for quick actions and device features. Elisions such as “L’hai” use the
 * typographic apostrophe, since a straight one would end the string.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * habitAlreadyDone says today's habit was ticked off earlier, and habitCheckinSuccess confirms a
 * new tick, so the two are not interchangeable. describeImage is a full request for a detailed
 * picture analysis.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'L’hai già spuntata oggi',
  habitCheckinSuccess: 'Abitudine spuntata',
  focusSuccess: 'Tempo di concentrazione registrato',
  taskSuccess: 'Attività completata',
  noteFailed: 'Impossibile salvare la nota nel cloud',
  noteSynced: 'Nota salvata nel cloud',
  confirm: 'OK',
  cancel: 'Annulla',
  pleaseSelect: 'Scegli un’opzione',
  biometricPrompt: 'Conferma la tua identità',
  biometricFallback: 'Usa il blocco schermo',
  signInRequired: 'Accedi per continuare',
  actionSubmitFailed: 'Invio non riuscito. Riprova',
  serverFormatError: 'Qualcosa è andato storto da parte nostra. Riprova più tardi',
  networkNotConnected: 'Sei offline. Controlla la connessione',
  noteTitle: 'Nota rapida',
  describeImage:
    'Analizza e descrivi in dettaglio le informazioni chiave, i soggetti e la scena di questa immagine.',
  alarms: 'Promemoria',
  silentAlarms: 'Promemoria silenziosi',
  saveImage: 'Salva immagine',
};
