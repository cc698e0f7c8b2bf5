/*
 * Dutch texts for quick actions and device features, covering check-ins, notes, sign-in, biometric
 * confirmation and failures in the je form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * biometricFallback names the screen lock as the other way to confirm identity, so it should match
 * the term used for that on the device. describeImage is a request asking for key information,
 * subjects and scene, and dropping one of the three narrows what is asked for.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Je hebt vandaag al ingecheckt',
  habitCheckinSuccess: 'Ingecheckt',
  focusSuccess: 'Focustijd opgeslagen',
  taskSuccess: 'Taak voltooid',
  noteFailed: 'De notitie kon niet in de cloud worden opgeslagen',
  noteSynced: 'Notitie opgeslagen in de cloud',
  confirm: 'OK',
  cancel: 'Annuleren',
  pleaseSelect: 'Kies een optie',
  biometricPrompt: 'Bevestig dat jij het bent',
  biometricFallback: 'Schermvergrendeling gebruiken',
  signInRequired: 'Log in om door te gaan',
  actionSubmitFailed: 'Versturen mislukt. Probeer het opnieuw',
  serverFormatError: 'Er ging iets mis aan onze kant. Probeer het later opnieuw',
  networkNotConnected: 'Je bent offline. Controleer je verbinding',
  noteTitle: 'Snelle notitie',
  describeImage:
    'Analyseer en beschrijf de belangrijkste informatie, onderwerpen en scène in deze afbeelding in detail.',
  alarms: 'Herinneringen',
  silentAlarms: 'Stille herinneringen',
  saveImage: 'Afbeelding opslaan',
};
