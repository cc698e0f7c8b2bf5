/*
 * German default texts for AI-made apps, using KI for AI; they contain no placeholders to fill.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'KI-App',
  defaultSubtitle: 'Im Handumdrehen erstellte App',
  kindLabel: 'KI-Idee',
  domainLabel: 'KI-erstellt',
  defaultEvolveSummary: 'Neue Funktionen',
  fallbackAppLabel: 'App',
};
