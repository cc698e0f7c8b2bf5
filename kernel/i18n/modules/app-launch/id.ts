/*
 * Indonesian default texts for AI-made apps; fallbackAppLabel is the bare word for app, naming no
 * particular one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'Aplikasi Buatan AI',
  defaultSubtitle: 'Aplikasi pintar yang dibuat seketika',
  kindLabel: 'Ide AI',
  domainLabel: 'Buatan AI',
  defaultEvolveSummary: 'Pembaruan fitur',
  fallbackAppLabel: 'Aplikasi',
};
