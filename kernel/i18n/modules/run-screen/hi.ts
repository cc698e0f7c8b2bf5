/*
 * Hindi labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * "फिर से लोड" recurs in reloadApp and appReloaded, so change both together.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'असिस्टेंट से पूछें',
  reloadApp: 'ऐप फिर से लोड करें',
  appReloaded: 'ऐप फिर से लोड हो गया',
  copyTestUrl: 'टेस्ट पता कॉपी करें',
  testUrlPrefix: 'टेस्ट पता:',
  testUrlCopied: 'पता कॉपी हो गया',
  failedToCopy: 'कॉपी नहीं हो सका',
};
