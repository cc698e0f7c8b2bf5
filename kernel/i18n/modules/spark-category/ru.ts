/*
 * Russian wording for the spark categories: fill gives a bare verb and send names the result to
 * make. The verb for visual and manga is identical, so only the send phrase tells them apart.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'Собрать',
    visual: 'Нарисовать',
    music: 'Сочинить',
    video: 'Снять',
    manga: 'Нарисовать',
    notes: 'Написать',
    assistant: 'Настроить',
  },
  send: {
    coding: 'Сделать приложение',
    visual: 'Сделать картинку',
    music: 'Сделать музыку',
    video: 'Сделать видео',
    manga: 'Сделать комикс',
    notes: 'Сделать текст',
    assistant: 'Сделать агента',
  },
};
