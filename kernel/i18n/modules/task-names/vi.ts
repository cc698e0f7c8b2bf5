/*
 * Maps the task keys to Vietnamese display names; "Studio" is kept as a loanword for the music and
 * video entries.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Nghệ thuật hình ảnh',
  code_generation: 'Phát triển ứng dụng',
  music_creation: 'Studio âm nhạc',
  video_manga: 'Studio video',
  manga_creation: 'Thiết kế manga',
  text_writing: 'Đội ngũ trợ lý',
  analysis_notes: 'Ghi chú và phân tích',
};
