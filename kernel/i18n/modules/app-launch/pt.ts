/*
 * Portuguese default texts for AI-made apps; app is treated as masculine, hence criado and gerado.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'App criado com IA',
  defaultSubtitle: 'App inteligente gerado na hora',
  kindLabel: 'Ideia IA',
  domainLabel: 'Criado com IA',
  defaultEvolveSummary: 'Novos recursos',
  fallbackAppLabel: 'App',
};
