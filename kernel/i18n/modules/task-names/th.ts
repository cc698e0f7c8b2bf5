/*
 * Maps the task keys to Thai display names; video_manga is labelled as a video studio, without
 * mentioning manga.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'งานศิลป์',
  code_generation: 'พัฒนาแอป',
  music_creation: 'สตูดิโอเพลง',
  video_manga: 'สตูดิโอวิดีโอ',
  manga_creation: 'ออกแบบมังงะ',
  text_writing: 'ทีมผู้ช่วย',
  analysis_notes: 'โน้ตและการวิเคราะห์',
};
