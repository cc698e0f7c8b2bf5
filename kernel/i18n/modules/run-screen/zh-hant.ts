/*
 * Traditional Chinese labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * "已" marks finished actions; the prefix ends in a full-width colon.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: '問問助理',
  reloadApp: '重新載入應用程式',
  appReloaded: '已重新載入應用程式',
  copyTestUrl: '複製測試網址',
  testUrlPrefix: '測試網址：',
  testUrlCopied: '已複製網址',
  failedToCopy: '無法複製',
};
