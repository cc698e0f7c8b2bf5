/*
 * Supplies Traditional Chinese reels texts for watching mini apps, trying them and moving to the
 * next.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: '應用速覽',
  entrySub: '先看小程式怎麼用，再親手試試',
  takeOver: '點一下，自己試試',
  openApp: '開啟應用程式',
  nextApp: '下一個應用程式',
  sample: '幫植物澆水',
};
