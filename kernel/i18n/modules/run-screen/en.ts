/*
 * English labels and notices for reloading an app and copying its test address; the translations
 * take their type from this table.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const RUN_SCREEN_TEXTS = defineTexts('runScreen', {
  aiCopilot: 'Ask the assistant',
  reloadApp: 'Reload app',
  appReloaded: 'App reloaded',
  copyTestUrl: 'Copy test address',
  testUrlPrefix: 'Test address:',
  testUrlCopied: 'Address copied',
  failedToCopy: 'Couldn’t copy',
});
