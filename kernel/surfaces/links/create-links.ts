import { navigateScreen } from '@/kernel/nav/go-screen';
import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';
import {
  type CreateCategory,
  keepCreateCategoryId,
  normalizeSparkCategory,
} from './create-category';

export const CREATE_MODES = ['create', 'history'] as const;
export type CreateMode = (typeof CREATE_MODES)[number];

/** What the Create screen is asked to begin with. */
export interface CreateIntent {
  category: CreateCategory;
  prompt?: string;
  /** Shown beside the prompt. */
  note?: string;
  mode?: CreateMode;
}

const LONGEST_PROMPT = 2000;

const intents = createParkedIntent<CreateIntent>();

export function keepCreateModeId(text: string | null | undefined): CreateMode | null {
  const id = text?.trim();
  return CREATE_MODES.find((mode) => mode === id) ?? null;
}

export function readCreateModeParam(value: RouteParam): CreateMode | null {
  return keepCreateModeId(firstParam(value));
}

export function keepCreateJobId(text: string | null | undefined): string | null {
  const id = text?.trim() ?? '';
  return /^[\w.:-]{1,128}$/.test(id) ? id : null;
}

export function readCreateJobParam(value: RouteParam): string | null {
  return keepCreateJobId(firstParam(value));
}

/** Opens the studio as the user left it. */
export function openCreateStudioHome(mode?: CreateMode | null): void {
  navigateScreen(mode ? `/create?tab=${mode}` : '/create');
}

/** Whether the composer can hold the text: ask before offering to put one into it. */
export function canSeedComposer(text: string | null | undefined): boolean {
  const prompt = text?.trim() ?? '';
  return prompt !== '' && prompt.length <= LONGEST_PROMPT;
}

/**
 * Opens the studio with what to begin with. The category may be any text that means one, or be left to the prompt. A
 * prompt that the composer could not hold is left out whole, and its note with it.
 */
export function openCreateStudio(
  categoryText?: string | null,
  promptText?: string | null,
  noteText?: string | null,
  mode?: CreateMode | null,
): void {
  const prompt = canSeedComposer(promptText) ? promptText?.trim() : undefined;
  const note = prompt && noteText?.trim();
  const category =
    keepCreateCategoryId(categoryText) ?? normalizeSparkCategory(categoryText, prompt);
  // Told before the address changes, so that a screen that is already there knows what to begin with.
  intents.deliver({
    category,
    ...(prompt && { prompt }),
    ...(note && { note }),
    ...(mode && { mode }),
  });
  navigateScreen(`/create?category=${category}${mode ? `&tab=${mode}` : ''}`);
}

export function openCreateStudioJob(jobId?: string | null): void {
  const id = keepCreateJobId(jobId);
  navigateScreen(id ? `/create?tab=history&job=${encodeURIComponent(id)}` : '/create');
}

/** The listener also gets what was asked for shortly before the screen mounted. */
export function subscribeCreateCategory(listener: (intent: CreateIntent) => void): () => void {
  return intents.subscribe(listener);
}
