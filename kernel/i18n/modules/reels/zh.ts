/*
 * Supplies Simplified Chinese reels texts for watching mini apps, trying them and moving to the
 * next.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: '应用速览',
  entrySub: '先看微应用怎么用，再亲手试试',
  takeOver: '点一下，自己试试',
  openApp: '打开应用',
  nextApp: '下一个应用',
  sample: '给植物浇水',
};
