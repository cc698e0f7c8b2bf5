/*
 * Swedish texts for quick actions and device features, addressing the user as du in prompts and
 * failures.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * The offline message points to the connection, the server message asks the user to wait, and the
 * send failure asks for a new try, so each leads to a different step. describeImage is a full
 * request for a picture analysis and ends with a full stop.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Du har redan checkat in idag',
  habitCheckinSuccess: 'Incheckad',
  focusSuccess: 'Fokustiden har sparats',
  taskSuccess: 'Uppgiften är klar',
  noteFailed: 'Anteckningen kunde inte sparas i molnet',
  noteSynced: 'Anteckningen har sparats i molnet',
  confirm: 'OK',
  cancel: 'Avbryt',
  pleaseSelect: 'Välj ett alternativ',
  biometricPrompt: 'Bekräfta att det är du',
  biometricFallback: 'Använd skärmlås',
  signInRequired: 'Logga in för att fortsätta',
  actionSubmitFailed: 'Det gick inte att skicka. Försök igen',
  serverFormatError: 'Något gick fel hos oss. Försök igen senare',
  networkNotConnected: 'Du är offline. Kontrollera anslutningen',
  noteTitle: 'Snabbanteckning',
  describeImage:
    'Analysera och beskriv i detalj den viktigaste informationen, motiven och scenen i den här bilden.',
  alarms: 'Påminnelser',
  silentAlarms: 'Tysta påminnelser',
  saveImage: 'Spara bild',
};
