/*
 * Simplified Chinese labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * "已" marks finished actions; the prefix ends in a full-width colon.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: '问问助理',
  reloadApp: '重新加载应用',
  appReloaded: '应用已重新加载',
  copyTestUrl: '复制测试地址',
  testUrlPrefix: '测试地址：',
  testUrlCopied: '地址已复制',
  failedToCopy: '复制失败',
};
