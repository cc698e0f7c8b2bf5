/*
 * Supplies Dutch reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * takeOver invites a tap, while openApp names opening the app.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Bekijk kleine apps in actie en probeer ze zelf',
  takeOver: 'Tik om het zelf te proberen',
  openApp: 'App openen',
  nextApp: 'Volgende app',
  sample: 'Planten water geven',
};
