/*
 * Italian labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * "App" is feminine and "indirizzo" masculine, hence "ricaricata" but "copiato".
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Chiedi all’assistente',
  reloadApp: 'Ricarica app',
  appReloaded: 'App ricaricata',
  copyTestUrl: 'Copia indirizzo di prova',
  testUrlPrefix: 'Indirizzo di prova:',
  testUrlCopied: 'Indirizzo copiato',
  failedToCopy: 'Impossibile copiare',
};
