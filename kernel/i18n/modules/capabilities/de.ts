import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitNetworkError: 'Check-in fehlgeschlagen. Prüfe deine Verbindung und versuch es noch einmal',
  habitAlreadyDone: 'Du hast heute schon eingecheckt',
  habitCheckinSuccess: 'Eingecheckt',
  focusUnconfirmed: 'Deine Fokuszeit konnte nicht bestätigt werden',
  focusSuccess: 'Fokuszeit gespeichert',
  actionFailed: 'Das hat nicht geklappt. Versuch es noch einmal',
  taskUnconfirmed: 'Deine erledigte Aufgabe konnte nicht bestätigt werden',
  taskSuccess: 'Aufgabe erledigt',
  noteFailed: 'Die Notiz konnte nicht in der Cloud gespeichert werden',
  noteSynced: 'Notiz in der Cloud gespeichert',
  confirm: 'OK',
  cancel: 'Abbrechen',
  pleaseSelect: 'Bitte auswählen',
  pleaseEnter: 'Text eingeben',
  biometricPrompt: 'Bestätige, dass du es bist',
  biometricFallback: 'Displaysperre verwenden',
  signInRequired: 'Melde dich an, um fortzufahren',
  checkinServerFailed: 'Check-in fehlgeschlagen. Versuch es noch einmal',
  actionSubmitFailed: 'Senden fehlgeschlagen. Versuch es noch einmal',
  serverFormatError: 'Bei uns ist etwas schiefgelaufen. Versuch es später noch einmal',
  networkNotConnected: 'Du bist offline. Prüfe deine Verbindung',
  noteTitle: 'Kurznotiz',
  describeImage:
    'Bitte analysiere und beschreibe die wichtigsten Informationen, Motive und die Szene in diesem Bild ausführlich.',
  alarms: 'Erinnerungen',
  silentAlarms: 'Stumme Erinnerungen',
  saveImage: 'Bild speichern',
};
