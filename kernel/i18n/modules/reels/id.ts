/*
 * Supplies Indonesian reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * sample is an example phrase about watering plants.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Lihat aplikasi kecil beraksi, lalu coba sendiri',
  takeOver: 'Ketuk untuk mencoba sendiri',
  openApp: 'Buka aplikasi',
  nextApp: 'Aplikasi berikutnya',
  sample: 'Menyiram tanaman',
};
