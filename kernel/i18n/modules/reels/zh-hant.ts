import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: '短影音',
  entrySub: '精彩短影片，一支接一支',
};
