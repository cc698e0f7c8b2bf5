/*
 * Norwegian texts for quick actions and device features, from saved focus time to offline and
 * sign-in messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * serverFormatError places the fault with the service and suggests waiting, while
 * actionSubmitFailed suggests an immediate retry; swapping them would give the user the wrong
 * advice. describeImage is an instruction to analyse a picture, which is why it is a full
 * sentence.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Du har allerede sjekket inn i dag',
  habitCheckinSuccess: 'Sjekket inn',
  focusSuccess: 'Fokustiden er lagret',
  taskSuccess: 'Oppgaven er fullført',
  noteFailed: 'Notatet kunne ikke lagres i skyen',
  noteSynced: 'Notatet er lagret i skyen',
  confirm: 'OK',
  cancel: 'Avbryt',
  pleaseSelect: 'Velg et alternativ',
  biometricPrompt: 'Bekreft at det er deg',
  biometricFallback: 'Bruk skjermlås',
  signInRequired: 'Logg inn for å fortsette',
  actionSubmitFailed: 'Sendingen mislyktes. Prøv igjen',
  serverFormatError: 'Noe gikk galt hos oss. Prøv igjen senere',
  networkNotConnected: 'Du er frakoblet. Sjekk tilkoblingen',
  noteTitle: 'Hurtignotat',
  describeImage:
    'Analyser og beskriv nøye den viktigste informasjonen, motivene og scenen i dette bildet.',
  alarms: 'Påminnelser',
  silentAlarms: 'Stille påminnelser',
  saveImage: 'Lagre bilde',
};
