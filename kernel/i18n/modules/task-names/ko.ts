/*
 * Maps the task keys to Korean display names; text_writing is labelled as an assistant team.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: '비주얼 아트',
  code_generation: '앱 개발',
  music_creation: '음악 스튜디오',
  video_manga: '영상 스튜디오',
  manga_creation: '만화 디자인',
  text_writing: '어시스턴트 팀',
  analysis_notes: '메모와 분석',
};
