/*
 * Italian default texts for AI-made apps, with IA for AI and typographic apostrophes that need no
 * escaping.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'App creata con l’IA',
  defaultSubtitle: 'App intelligente generata all’istante',
  kindLabel: 'Idea IA',
  domainLabel: 'Creato con l’IA',
  defaultEvolveSummary: 'Nuove funzioni',
  fallbackAppLabel: 'App',
};
