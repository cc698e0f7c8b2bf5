import { type CreateCategory, keepCreateCategoryId } from '@/kernel/surfaces/links/create-category';

const TASK_TYPES: Readonly<Record<CreateCategory, string>> = {
  visual: 'image_generation',
  coding: 'code_generation',
  music: 'music_creation',
  video: 'video_manga',
  manga: 'manga_creation',
  assistant: 'text_writing',
  notes: 'analysis_notes',
};

/** The line of the price list that a category is charged by. */
export function taskTypeFromCategory(category?: string | null): string {
  return TASK_TYPES[keepCreateCategoryId(category) ?? 'music'];
}
