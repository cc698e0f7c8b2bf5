/*
 * Supplies Arabic reels texts that lead from watching small apps to trying, opening or skipping
 * them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'ريلز',
  entrySub: 'شاهد تطبيقات صغيرة وهي تعمل، ثم جرّبها',
  takeOver: 'اضغط لتجرّبه بنفسك',
  openApp: 'فتح التطبيق',
  nextApp: 'التطبيق التالي',
  sample: 'سقي النباتات',
};
