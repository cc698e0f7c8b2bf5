/*
 * German labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Actions are infinitives, while results are participles: "neu laden" becomes "neu geladen".
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Assistenten fragen',
  reloadApp: 'App neu laden',
  appReloaded: 'App neu geladen',
  copyTestUrl: 'Testadresse kopieren',
  testUrlPrefix: 'Testadresse:',
  testUrlCopied: 'Adresse kopiert',
  failedToCopy: 'Kopieren nicht möglich',
};
