/*
 * Simplified Chinese spark category labels, with the action under fill and the result under send.
 * Its wording differs from the Traditional table beyond script, as in the assistant entries.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: '做应用',
    visual: '画出来',
    music: '谱成曲',
    video: '拍出来',
    manga: '画漫画',
    notes: '写出来',
    assistant: '做智能体',
  },
  send: {
    coding: '做成应用',
    visual: '做成图片',
    music: '做成音乐',
    video: '做成视频',
    manga: '做成漫画',
    notes: '写成文章',
    assistant: '做成智能体',
  },
};
