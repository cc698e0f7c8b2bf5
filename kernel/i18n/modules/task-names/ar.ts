/*
 * Maps the task keys to Arabic display names; only the values are translated, the snake_case keys
 * stay the same in each language.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'فن الصور',
  code_generation: 'تطوير التطبيقات',
  music_creation: 'استوديو الموسيقى',
  video_manga: 'استوديو الفيديو',
  manga_creation: 'القصص المصوّرة',
  text_writing: 'فريق المساعدين',
  analysis_notes: 'ملاحظات وتحليل',
};
