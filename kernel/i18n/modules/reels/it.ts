/*
 * Supplies Italian reels texts for watching mini apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * The title is the singular-looking Reel, as in REELS_COPY_DICT.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reel',
  entrySub: 'Guarda le mini app all’opera, poi provale',
  takeOver: 'Tocca per provarla',
  openApp: 'Apri app',
  nextApp: 'App successiva',
  sample: 'Annaffiare le piante',
};
