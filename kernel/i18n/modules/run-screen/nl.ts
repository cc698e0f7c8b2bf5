/*
 * Dutch labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Each result echoes its action: "opnieuw laden" is answered by "opnieuw geladen".
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Vraag de assistent',
  reloadApp: 'App opnieuw laden',
  appReloaded: 'App opnieuw geladen',
  copyTestUrl: 'Testadres kopiëren',
  testUrlPrefix: 'Testadres:',
  testUrlCopied: 'Adres gekopieerd',
  failedToCopy: 'Kopiëren is niet gelukt',
};
