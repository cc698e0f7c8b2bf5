/*
 * Italian texts for choosing an app, opening its versions and requesting an improvement.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Apostrophes are the typographic ’, so they don't end the single-quoted strings; a straight one
 * would need escaping. 'Falla' and 'Ultima' are feminine to agree with 'app' and 'versione'.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Scegli un’app, guarda le sue versioni e di’ cosa deve cambiare.',
  idLabel: 'ID dell’app',
  versionLabel: 'Versione',
  openVersion: 'Apri versione',
  promptLabel: 'Cosa deve cambiare?',
  promptPlaceholder: 'Un riepilogo settimanale e pulsanti più grandi',
  evolveAction: 'Falla migliorare',
  invalidIdToast: 'Prima scegli un’app o inserisci il suo ID',
  latestLabel: 'Ultima',
  launchingToast: 'Apertura di {ver}: {id}',
  appTitleVer: 'Anteprima, {ver}',
  copiedToast: 'Link a {ver} copiato',
  copyFailedToast: 'Impossibile copiare il link',
  evolveInstructionPrompt: 'Migliora l’app {id}: {prompt}',
  evolvePromptLoadedToast: 'La tua richiesta è pronta da inviare',
  emptyPromptToast: 'Di’ prima cosa deve cambiare',
};
