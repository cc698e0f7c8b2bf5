/*
 * Supplies Japanese reels texts for watching small apps, trying them and moving on to the next.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'リール',
  entrySub: '小さなアプリの使い方を見て、すぐ試せます',
  takeOver: 'タップして自分で試す',
  openApp: 'アプリを開く',
  nextApp: '次のアプリ',
  sample: '植物に水をやる',
};
