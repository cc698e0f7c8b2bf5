/*
 * Japanese action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * Unlike the English, visual and manga have different fill labels here (絵 and マンガ).
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'アプリにする',
    visual: '絵にする',
    music: '曲にする',
    video: '動画にする',
    manga: 'マンガにする',
    notes: '文章にする',
    assistant: 'エージェントにする',
  },
  send: {
    coding: 'アプリを作ってみる',
    visual: '画像を作ってみる',
    music: '音楽を作ってみる',
    video: '動画を作ってみる',
    manga: 'マンガを描いてみる',
    notes: '文章を書いてみる',
    assistant: 'エージェントを作ってみる',
  },
};
