/*
 * Supplies Thai reels texts for watching small apps, trying them, opening them and moving on to
 * the next.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'รีลส์',
  entrySub: 'ดูแอปเล็กๆ ทำงาน แล้วลองเองได้เลย',
  takeOver: 'แตะเพื่อลองเอง',
  openApp: 'เปิดแอป',
  nextApp: 'แอปถัดไป',
  sample: 'รดน้ำต้นไม้',
};
