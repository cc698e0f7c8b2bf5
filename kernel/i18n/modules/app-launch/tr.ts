/*
 * Turkish default texts for AI-made apps; AI is spelled out as Yapay Zekâ, so its labels run
 * longer than most.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'Yapay Zekâ Uygulaması',
  defaultSubtitle: 'Anında oluşturulan akıllı uygulama',
  kindLabel: 'Yapay Zekâ Fikri',
  domainLabel: 'Yapay Zekâ Üretimi',
  defaultEvolveSummary: 'Yeni özellikler',
  fallbackAppLabel: 'Uygulama',
};
