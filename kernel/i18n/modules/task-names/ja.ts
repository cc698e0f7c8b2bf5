/*
 * Maps the task keys to Japanese display names; image_generation is labelled simply as
 * illustration.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'イラスト',
  code_generation: 'アプリ開発',
  music_creation: '音楽スタジオ',
  video_manga: '動画スタジオ',
  manga_creation: 'マンガ制作',
  text_writing: 'アシスタントチーム',
  analysis_notes: 'ノートと分析',
};
