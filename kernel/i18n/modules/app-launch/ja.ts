/*
 * Japanese default texts for AI-made apps; a space sets the Latin AI apart from the Japanese that
 * follows.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'AI 作成アプリ',
  defaultSubtitle: 'その場で生成されたスマートアプリ',
  kindLabel: 'AI のアイデア',
  domainLabel: 'AI 生成',
  defaultEvolveSummary: '機能のアップデート',
  fallbackAppLabel: 'アプリ',
};
