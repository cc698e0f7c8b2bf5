/*
 * Maps the task keys to Norwegian display names, written as compounds in one word, such as
 * "Apputvikling".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Bildekunst',
  code_generation: 'Apputvikling',
  music_creation: 'Musikkstudio',
  video_manga: 'Videostudio',
  manga_creation: 'Mangadesign',
  text_writing: 'Assistentteam',
  analysis_notes: 'Notater og analyse',
};
