/*
 * Maps the task keys to Traditional Chinese display names; only image_generation mentions AI in
 * its label.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'AI 繪圖',
  code_generation: '應用開發',
  music_creation: '音樂製作',
  video_manga: '影片創作',
  manga_creation: '漫畫設計',
  text_writing: '助理團隊',
  analysis_notes: '筆記與分析',
};
