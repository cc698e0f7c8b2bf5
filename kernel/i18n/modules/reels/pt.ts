/*
 * Supplies Portuguese reels texts for watching mini apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * App is masculine here, hence Próximo in nextApp.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Veja miniapps em ação e experimente',
  takeOver: 'Toque para experimentar',
  openApp: 'Abrir app',
  nextApp: 'Próximo app',
  sample: 'Regar as plantas',
};
