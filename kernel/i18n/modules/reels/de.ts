/*
 * Supplies German reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * The wording uses the informal du form.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Sieh kleinen Apps zu und probier sie aus',
  takeOver: 'Tippen und selbst ausprobieren',
  openApp: 'App öffnen',
  nextApp: 'Nächste App',
  sample: 'Pflanzen gießen',
};
