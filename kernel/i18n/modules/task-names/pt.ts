/*
 * Maps the task keys to Portuguese display names; "quadrinhos" is the Brazilian word for comics,
 * so the wording leans that way.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Arte visual',
  code_generation: 'Criação de apps',
  music_creation: 'Estúdio de música',
  video_manga: 'Estúdio de vídeo',
  manga_creation: 'Estúdio de quadrinhos',
  text_writing: 'Equipe de assistentes',
  analysis_notes: 'Notas e análises',
};
