/*
 * Korean default texts for AI-made apps, written as noun phrases rather than full sentences.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'AI 제작 앱',
  defaultSubtitle: '즉시 생성된 스마트 앱',
  kindLabel: 'AI 아이디어',
  domainLabel: 'AI 생성',
  defaultEvolveSummary: '기능 업데이트',
  fallbackAppLabel: '앱',
};
