/*
 * Maps the task keys to Turkish display names; only the first word is capitalised, which new
 * labels should follow.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Görsel sanat',
  code_generation: 'Uygulama geliştirme',
  music_creation: 'Müzik stüdyosu',
  video_manga: 'Video stüdyosu',
  manga_creation: 'Manga tasarımı',
  text_writing: 'Asistan ekibi',
  analysis_notes: 'Notlar ve analiz',
};
