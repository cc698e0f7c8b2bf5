/*
 * Supplies the Swedish wording for browsing an app's versions and describing what should change in
 * it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Both {ver} and {id} must survive in launchingToast: with ver "v3" and id "notes" it reads
 * "Öppnar v3: notes". A renamed slot would no longer match the value meant for it.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Välj en app, titta på dess versioner och säg vad som ska ändras.',
  idLabel: 'App-ID',
  versionLabel: 'Version',
  openVersion: 'Öppna version',
  promptLabel: 'Vad ska ändras?',
  promptPlaceholder: 'En veckoöversikt och större knappar',
  evolveAction: 'Låt förbättra',
  invalidIdToast: 'Välj först en app eller ange dess ID',
  latestLabel: 'Senaste',
  launchingToast: 'Öppnar {ver}: {id}',
  appTitleVer: 'Förhandsvisning, {ver}',
  copiedToast: 'Länken till {ver} kopierad',
  copyFailedToast: 'Länken kunde inte kopieras',
  evolveInstructionPrompt: 'Förbättra appen {id}: {prompt}',
  evolvePromptLoadedToast: 'Din önskan är redo att skickas',
  emptyPromptToast: 'Säg först vad som ska ändras',
};
