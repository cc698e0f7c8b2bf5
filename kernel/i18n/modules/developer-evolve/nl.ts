/*
 * Dutch texts for viewing an app's versions and requesting changes to it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * evolveInstructionPrompt joins the app and the wish into one request: id 'abc' and 'grotere
 * knoppen' give 'Verbeter de app abc: grotere knoppen'. The user's words come last, so they can be
 * of any length.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Kies een app, bekijk de versies en zeg wat er anders moet.',
  idLabel: 'App-ID',
  versionLabel: 'Versie',
  openVersion: 'Versie openen',
  promptLabel: 'Wat moet er anders?',
  promptPlaceholder: 'Een weekoverzicht en grotere knoppen',
  evolveAction: 'Laten verbeteren',
  invalidIdToast: 'Kies eerst een app of vul de ID in',
  latestLabel: 'Nieuwste',
  launchingToast: '{ver} wordt geopend: {id}',
  appTitleVer: 'Voorbeeld, {ver}',
  copiedToast: 'Link naar {ver} gekopieerd',
  copyFailedToast: 'De link kon niet worden gekopieerd',
  evolveInstructionPrompt: 'Verbeter de app {id}: {prompt}',
  evolvePromptLoadedToast: 'Je verzoek staat klaar om te versturen',
  emptyPromptToast: 'Zeg eerst wat er anders moet',
};
