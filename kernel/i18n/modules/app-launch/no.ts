/*
 * Norwegian default texts for AI-made apps; the abbreviation is KI here, where the Swedish table
 * has AI.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'KI-app',
  defaultSubtitle: 'Smart app, laget på et øyeblikk',
  kindLabel: 'KI-idé',
  domainLabel: 'Laget med KI',
  defaultEvolveSummary: 'Nye funksjoner',
  fallbackAppLabel: 'App',
};
