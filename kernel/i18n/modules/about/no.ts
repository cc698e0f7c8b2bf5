/*
 * Norwegian texts of the about page, in the informal du. Tags such as 'nb-NO' and 'nn' are also
 * normalized to this language's code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody tells people which data stays on the device and which comes back at sign-in, so moving
 * data between the two calls for new wording.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Om appen',
  versionLabel: 'Versjon',
  versionCopied: 'Versjonen er kopiert',
  updateLabel: 'Oppdatering tilgjengelig',
  updateHint: 'Se den nye versjonen i butikken',
  infoTitle: 'Greit å vite',
  infoCaption: 'Om appen og dataene dine',
  openHint: 'Les',
  editionTitle: 'Denne utgaven',
  editionBody:
    'Dette er Orvanta for mobilen. Nyheter kommer med oppdateringer. Noe åpnes steg for steg, så din app kan se litt annerledes ut enn en venns.',
  dataTitle: 'Dataene dine',
  dataBody:
    'Søk, utkast og nylig åpnede apper lagres på denne enheten. Verkene, notatene og kredittene dine hører til kontoen og er der uansett hvor du logger inn. Her i innstillingene kan du slette det enheten lagrer.',
};
