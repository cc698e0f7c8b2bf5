/*
 * Swedish labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Results use "har" with the supine, so they read as sentences beside the imperative labels.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Fråga assistenten',
  reloadApp: 'Ladda om appen',
  appReloaded: 'Appen har laddats om',
  copyTestUrl: 'Kopiera testadress',
  testUrlPrefix: 'Testadress:',
  testUrlCopied: 'Adressen har kopierats',
  failedToCopy: 'Det gick inte att kopiera',
};
