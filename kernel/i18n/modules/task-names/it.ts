/*
 * Maps the task keys to Italian display names; manga_creation becomes a comics studio, using the
 * general word "fumetti".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Arte visiva',
  code_generation: 'Sviluppo app',
  music_creation: 'Studio musicale',
  video_manga: 'Studio video',
  manga_creation: 'Studio fumetti',
  text_writing: 'Squadra di assistenti',
  analysis_notes: 'Note e analisi',
};
