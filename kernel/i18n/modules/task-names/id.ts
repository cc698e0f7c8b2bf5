/*
 * Maps the task keys to Indonesian display names; code_generation is labelled as making apps
 * rather than as generating code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Seni visual',
  code_generation: 'Pembuatan aplikasi',
  music_creation: 'Studio musik',
  video_manga: 'Studio video',
  manga_creation: 'Desain manga',
  text_writing: 'Tim asisten',
  analysis_notes: 'Catatan & analisis',
};
