/*
 * Maps the task keys to Dutch display names; the labels for video_manga and manga_creation must
 * stay distinct for users.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Beeldkunst',
  code_generation: 'Apps maken',
  music_creation: 'Muziekstudio',
  video_manga: 'Videostudio',
  manga_creation: 'Stripontwerp',
  text_writing: 'Assistententeam',
  analysis_notes: 'Notities en analyse',
};
