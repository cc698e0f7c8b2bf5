/*
 * Japanese labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * testUrlPrefix ends in a full-width colon, which brings its own spacing.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'アシスタントに聞く',
  reloadApp: 'アプリを再読み込み',
  appReloaded: 'アプリを再読み込みしました',
  copyTestUrl: 'テスト用アドレスをコピー',
  testUrlPrefix: 'テスト用アドレス：',
  testUrlCopied: 'アドレスをコピーしました',
  failedToCopy: 'コピーできませんでした',
};
