/*
 * Traditional Chinese spark category labels, pairing an action under fill with a finished result
 * under send. Notes uses "write into" under send where the others use "make into".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: '做應用程式',
    visual: '畫出來',
    music: '譜成曲',
    video: '拍出來',
    manga: '畫漫畫',
    notes: '寫出來',
    assistant: '做 AI 代理',
  },
  send: {
    coding: '做成應用程式',
    visual: '做成圖片',
    music: '做成音樂',
    video: '做成影片',
    manga: '做成漫畫',
    notes: '寫成文章',
    assistant: '做成 AI 代理',
  },
};
