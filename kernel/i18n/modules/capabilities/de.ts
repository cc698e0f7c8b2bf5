/*
 * German texts for quick actions and device features, covering their results, confirmation prompts
 * and failures in the informal du form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * The three general failures give different advice: retry now when sending fails, retry later when
 * the fault is on the service's side, and check the connection when offline. Keep them distinct
 * when rewording. describeImage is a request for a detailed description, so it reads as an
 * instruction.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Heute schon abgehakt',
  habitCheckinSuccess: 'Abgehakt',
  focusSuccess: 'Fokuszeit gespeichert',
  taskSuccess: 'Aufgabe erledigt',
  noteFailed: 'Die Notiz konnte nicht in der Cloud gespeichert werden',
  noteSynced: 'Notiz in der Cloud gespeichert',
  confirm: 'OK',
  cancel: 'Abbrechen',
  pleaseSelect: 'Bitte auswählen',
  biometricPrompt: 'Bestätige, dass du es bist',
  biometricFallback: 'Displaysperre verwenden',
  signInRequired: 'Melde dich an, um fortzufahren',
  actionSubmitFailed: 'Senden fehlgeschlagen. Versuche es noch einmal',
  serverFormatError: 'Bei uns ist etwas schiefgelaufen. Versuche es später noch einmal',
  networkNotConnected: 'Du bist offline. Prüfe deine Verbindung',
  noteTitle: 'Kurznotiz',
  describeImage:
    'Bitte analysiere und beschreibe die wichtigsten Informationen, Motive und die Szene in diesem Bild ausführlich.',
  alarms: 'Erinnerungen',
  silentAlarms: 'Stumme Erinnerungen',
  saveImage: 'Bild speichern',
};
