/*
 * Supplies Norwegian reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * takeOver invites a tap; openApp names opening the app.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Se små apper i arbeid, og prøv dem selv',
  takeOver: 'Trykk for å prøve selv',
  openApp: 'Åpne appen',
  nextApp: 'Neste app',
  sample: 'Vanne plantene',
};
