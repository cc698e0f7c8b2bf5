/*
 * Norwegian texts for choosing an app, opening a version and asking for an improvement.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * emptyPromptToast and invalidIdToast cover different gaps, a missing description and a missing
 * app, so their wording must stay distinct. {ver} can stand mid-sentence, as in 'Lenken til v3 er
 * kopiert'.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Velg en app, se på versjonene og si hva som skal endres.',
  idLabel: 'App-ID',
  versionLabel: 'Versjon',
  openVersion: 'Åpne versjon',
  promptLabel: 'Hva skal endres?',
  promptPlaceholder: 'En ukesoversikt og større knapper',
  evolveAction: 'Få den forbedret',
  invalidIdToast: 'Velg en app eller skriv inn ID-en først',
  latestLabel: 'Nyeste',
  launchingToast: 'Åpner {ver}: {id}',
  appTitleVer: 'Forhåndsvisning, {ver}',
  copiedToast: 'Lenken til {ver} er kopiert',
  copyFailedToast: 'Kunne ikke kopiere lenken',
  evolveInstructionPrompt: 'Forbedre appen {id}: {prompt}',
  evolvePromptLoadedToast: 'Ønsket ditt er klart til å sendes',
  emptyPromptToast: 'Si først hva som skal endres',
};
