/*
 * Maps task types to the names users see.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Labels don’t follow from their keys: video_manga reads “Video Studio”, text_writing “Assistant
 * Crew”.
 */
export const TASK_NAMES_TEXTS = defineTexts('taskNames', {
  image_generation: 'Visual Art',
  code_generation: 'App Dev',
  music_creation: 'Music Studio',
  video_manga: 'Video Studio',
  manga_creation: 'Manga Design',
  text_writing: 'Assistant Crew',
  analysis_notes: 'Notes & Analysis',
});
