/*
 * Traditional Chinese default texts for AI-made apps; domainLabel says 智慧 where the Simplified
 * table says 智能.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'AI 創作應用程式',
  defaultSubtitle: '即時生成的智慧應用程式',
  kindLabel: 'AI 靈感',
  domainLabel: '智慧生成',
  defaultEvolveSummary: '功能更新',
  fallbackAppLabel: '應用程式',
};
