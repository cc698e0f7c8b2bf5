/*
 * French default texts for AI-made apps; the typographic ’ in l’instant does not close the
 * single-quoted string.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'App créée par IA',
  defaultSubtitle: 'App intelligente générée à l’instant',
  kindLabel: 'Idée IA',
  domainLabel: 'Créé par IA',
  defaultEvolveSummary: 'Nouvelles fonctionnalités',
  fallbackAppLabel: 'App',
};
