/*
 * Maps the task keys to Russian display names; these are among the longer labels, which matters
 * where space is tight.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'Визуальное искусство',
  code_generation: 'Разработка приложений',
  music_creation: 'Музыкальная студия',
  video_manga: 'Видеостудия',
  manga_creation: 'Студия комиксов',
  text_writing: 'Команда ассистентов',
  analysis_notes: 'Заметки и анализ',
};
