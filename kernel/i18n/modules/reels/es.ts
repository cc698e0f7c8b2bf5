/*
 * Supplies Spanish reels texts for watching mini apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * Probarla is feminine to agree with app.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Mira cómo funcionan las miniapps y pruébalas',
  takeOver: 'Toca para probarla',
  openApp: 'Abrir app',
  nextApp: 'Siguiente app',
  sample: 'Regar las plantas',
};
