import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: '短视频',
  entrySub: '精彩短视频，一条接一条',
};
