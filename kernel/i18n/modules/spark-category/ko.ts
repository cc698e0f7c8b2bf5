/*
 * Korean action labels for the spark categories, in a short fill form and a longer send form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

/**
 * fill stops at the particle 로 or 으로; send completes it with a verb.
 */
export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: '앱으로',
    visual: '그림으로',
    music: '음악으로',
    video: '영상으로',
    manga: '만화로',
    notes: '글로',
    assistant: '에이전트로',
  },
  send: {
    coding: '앱으로 만들기',
    visual: '이미지로 만들기',
    music: '음악으로 만들기',
    video: '동영상으로 만들기',
    manga: '만화로 그리기',
    notes: '글로 쓰기',
    assistant: '에이전트로 만들기',
  },
};
