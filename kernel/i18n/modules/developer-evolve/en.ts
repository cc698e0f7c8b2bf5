/*
 * Defines the English texts for improving an existing app and registers their type as the model
 * that the translations are declared against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Renaming a key or placeholder here must be repeated in each translation. The translations refer
 * to this constant through typeof alone, and export their objects under the same name as the first
 * argument.
 */
export const DEVELOPER_EVOLVE_TEXTS = defineTexts('developerEvolve', {
  lead: 'Pick an app, look at its versions, and say what should change.',
  idLabel: 'App ID',
  versionLabel: 'Version',
  openVersion: 'Open version',
  promptLabel: 'What should change?',
  promptPlaceholder: 'Add a weekly overview and larger buttons',
  evolveAction: 'Improve app',
  invalidIdToast: 'Pick an app or enter its ID first',
  latestLabel: 'Latest',
  launchingToast: 'Opening {ver}: {id}',
  appTitleVer: 'Preview, {ver}',
  copiedToast: 'Link to {ver} copied',
  copyFailedToast: 'Couldn’t copy the link',
  evolveInstructionPrompt: 'Improve the app {id}: {prompt}',
  evolvePromptLoadedToast: 'Your request is ready to send',
  emptyPromptToast: 'Say what should change first',
});
