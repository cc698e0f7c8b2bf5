/*
 * Drops the create categories whose module is off, and picks one by its id.
 */
import {
  type CategoryTexts,
  type CreateCategoryEntry,
  createCategories,
} from '@/kernel/creation/categories';
import { useModuleOn } from '@/kernel/modules/module-gate';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';

/** Those that the server offers, in the order of the rail. Some are always there. */
export function useVisibleCreateCategories(texts: CategoryTexts): CreateCategoryEntry[] {
  const offered: Partial<Record<CreateCategory, boolean>> = {
    coding: useModuleOn('create.catCoding'),
    video: useModuleOn('create.catVideo'),
    assistant: useModuleOn('create.catAssistant'),
  };
  // One without a switch above is undefined here and stays. Only false drops out.
  return createCategories(texts).filter(({ id }) => offered[id] ?? true);
}

export function pickCreateCategory(
  entries: readonly CreateCategoryEntry[],
  id: CreateCategory,
): CreateCategoryEntry {
  // An id that is not among the entries gives the first one, so the list must not be empty.
  return (entries.find((entry) => entry.id === id) ?? entries[0]) as CreateCategoryEntry;
}
