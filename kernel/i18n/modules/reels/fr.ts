/*
 * Supplies French reels texts for watching mini apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * The prompts address the reader as vous.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Regardez des mini-apps à l’œuvre, puis essayez',
  takeOver: 'Appuyez pour essayer',
  openApp: 'Ouvrir l’app',
  nextApp: 'App suivante',
  sample: 'Arroser les plantes',
};
