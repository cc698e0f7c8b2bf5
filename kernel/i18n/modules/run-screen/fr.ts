/*
 * French labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Demander à l’assistant',
  reloadApp: 'Recharger l’app',
  appReloaded: 'App rechargée',
  copyTestUrl: 'Copier l’adresse de test',
  testUrlPrefix: 'Adresse de test\u00a0:',
  testUrlCopied: 'Adresse copiée',
  failedToCopy: 'Impossible de copier',
};
