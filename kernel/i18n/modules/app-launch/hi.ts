/*
 * Hindi default texts for AI-made apps, keeping the Latin abbreviation AI inside the Devanagari
 * text.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'AI से बना ऐप',
  defaultSubtitle: 'तुरंत तैयार किया गया स्मार्ट ऐप',
  kindLabel: 'AI आइडिया',
  domainLabel: 'AI से बना',
  defaultEvolveSummary: 'नई सुविधाएँ',
  fallbackAppLabel: 'ऐप',
};
