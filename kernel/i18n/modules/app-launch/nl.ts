/*
 * Dutch default texts for AI-made apps; compounds with AI take a hyphen, as in AI-app and AI-idee.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'AI-app',
  defaultSubtitle: 'Slimme app, direct gemaakt',
  kindLabel: 'AI-idee',
  domainLabel: 'Gemaakt met AI',
  defaultEvolveSummary: 'Nieuwe functies',
  fallbackAppLabel: 'App',
};
