/*
 * Russian default texts for AI-made apps, with ИИ for AI and the full word приложение for an app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'Приложение от ИИ',
  defaultSubtitle: 'Умное приложение, созданное за мгновение',
  kindLabel: 'Идея ИИ',
  domainLabel: 'Создано ИИ',
  defaultEvolveSummary: 'Новые возможности',
  fallbackAppLabel: 'Приложение',
};
