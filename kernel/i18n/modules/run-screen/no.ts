/*
 * Norwegian labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Both results are full statements with "er", unlike the shorter "App reloaded" in English.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Spør assistenten',
  reloadApp: 'Last inn appen på nytt',
  appReloaded: 'Appen er lastet inn på nytt',
  copyTestUrl: 'Kopier testadresse',
  testUrlPrefix: 'Testadresse:',
  testUrlCopied: 'Adressen er kopiert',
  failedToCopy: 'Kunne ikke kopiere',
};
