/*
 * Maps the task keys to Swedish display names; the key text_writing carries the label for an
 * assistant team, as in Norwegian.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Bildkonst',
  code_generation: 'Apputveckling',
  music_creation: 'Musikstudio',
  video_manga: 'Videostudio',
  manga_creation: 'Mangadesign',
  text_writing: 'Assistentteam',
  analysis_notes: 'Anteckningar och analys',
};
