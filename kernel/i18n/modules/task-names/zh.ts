/*
 * Maps the task keys to Simplified Chinese display names; the video label says creation, not
 * studio.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'AI 绘画',
  code_generation: '应用开发',
  music_creation: '音乐制作',
  video_manga: '视频创作',
  manga_creation: '漫画设计',
  text_writing: '助理团队',
  analysis_notes: '笔记与分析',
};
