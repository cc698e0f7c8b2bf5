/*
 * Spanish default texts for AI-made apps, with IA for AI; the nested-free table follows the
 * English one's type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'App creada con IA',
  defaultSubtitle: 'App inteligente generada al instante',
  kindLabel: 'Idea IA',
  domainLabel: 'Creado con IA',
  defaultEvolveSummary: 'Nuevas funciones',
  fallbackAppLabel: 'App',
};
