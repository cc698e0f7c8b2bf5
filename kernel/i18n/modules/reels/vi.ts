/*
 * Supplies Vietnamese reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * sample is an example phrase about watering plants.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Xem các ứng dụng nhỏ hoạt động rồi tự thử',
  takeOver: 'Chạm để tự thử',
  openApp: 'Mở ứng dụng',
  nextApp: 'Ứng dụng tiếp theo',
  sample: 'Tưới cây',
};
