/*
 * German texts for browsing an app's versions and requesting an improvement, addressing the user
 * informally.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * evolveInstructionPrompt is the request itself, not a message to the user. With id 'abc' and the
 * prompt 'größere Tasten' it reads 'Verbessere die App abc: größere Tasten', so both placeholders
 * must remain.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Wähle eine App, sieh dir ihre Versionen an und sag, was anders werden soll.',
  idLabel: 'App-ID',
  versionLabel: 'Version',
  openVersion: 'Version öffnen',
  promptLabel: 'Was soll anders werden?',
  promptPlaceholder: 'Eine Wochenübersicht und größere Tasten',
  evolveAction: 'Verbessern lassen',
  invalidIdToast: 'Wähle erst eine App oder gib ihre ID ein',
  latestLabel: 'Neueste',
  launchingToast: '{ver} wird geöffnet: {id}',
  appTitleVer: 'Vorschau, {ver}',
  copiedToast: 'Link zu {ver} kopiert',
  copyFailedToast: 'Der Link ließ sich nicht kopieren',
  evolveInstructionPrompt: 'Verbessere die App {id}: {prompt}',
  evolvePromptLoadedToast: 'Dein Wunsch steht bereit zum Senden',
  emptyPromptToast: 'Sag zuerst, was anders werden soll',
};
