/*
 * Simplified Chinese default texts for AI-made apps; its defaultEvolveSummary is wordier than the
 * Traditional 功能更新.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'AI 创作应用',
  defaultSubtitle: '即时生成的智能应用',
  kindLabel: 'AI 灵感',
  domainLabel: '智能生成',
  defaultEvolveSummary: '功能特性演化更新',
  fallbackAppLabel: '应用',
};
