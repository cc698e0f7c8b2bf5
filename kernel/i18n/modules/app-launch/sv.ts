/*
 * Swedish default texts for AI-made apps; participles such as skapad agree with the common-gender
 * noun app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'AI-app',
  defaultSubtitle: 'Smart app, skapad på ett ögonblick',
  kindLabel: 'AI-idé',
  domainLabel: 'Skapad med AI',
  defaultEvolveSummary: 'Nya funktioner',
  fallbackAppLabel: 'App',
};
