/*
 * Supplies Korean reels texts for watching small apps, trying them and moving on to the next.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: '릴스',
  entrySub: '작은 앱이 움직이는 모습을 보고 직접 써 보세요',
  takeOver: '탭해서 직접 써 보기',
  openApp: '앱 열기',
  nextApp: '다음 앱',
  sample: '화분에 물 주기',
};
