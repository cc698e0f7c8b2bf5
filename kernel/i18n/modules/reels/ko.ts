import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: '릴스',
  entrySub: '짧은 영상을 이어서 감상하세요',
};
