/*
 * Supplies Swedish reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * sample is an example phrase about watering flowers.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Se små appar i arbete och prova dem själv',
  takeOver: 'Tryck för att prova själv',
  openApp: 'Öppna appen',
  nextApp: 'Nästa app',
  sample: 'Vattna blommorna',
};
