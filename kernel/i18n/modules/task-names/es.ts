/*
 * Maps the task keys to Spanish display names; the video_manga label mentions only video, as
 * comics have their own key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Arte visual',
  code_generation: 'Creación de apps',
  music_creation: 'Estudio de música',
  video_manga: 'Estudio de vídeo',
  manga_creation: 'Estudio de cómic',
  text_writing: 'Equipo de asistentes',
  analysis_notes: 'Notas y análisis',
};
