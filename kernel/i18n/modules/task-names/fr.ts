/*
 * Maps the task keys to French display names; manga_creation uses "BD", the usual French word for
 * comics.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Art visuel',
  code_generation: 'Création d’apps',
  music_creation: 'Studio musique',
  video_manga: 'Studio vidéo',
  manga_creation: 'Studio BD',
  text_writing: 'Équipe d’assistants',
  analysis_notes: 'Notes et analyses',
};
