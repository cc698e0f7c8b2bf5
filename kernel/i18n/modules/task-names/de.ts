/*
 * Maps the task keys to German display names; text_writing is shown as an assistant team, not as a
 * writing tool.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Bildkunst',
  code_generation: 'App-Entwicklung',
  music_creation: 'Musikstudio',
  video_manga: 'Videostudio',
  manga_creation: 'Comic-Studio',
  text_writing: 'Assistenten-Team',
  analysis_notes: 'Notizen & Analyse',
};
