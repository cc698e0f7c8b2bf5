/*
 * Checks ids that come from outside and leads to the Create screen. Category, mode and job travel
 * in the address, while a prompt and its note are parked as an intent, which the screen receives
 * through subscribeCreateCategory. The readers for route parameters and the checks for plain text
 * share the same rules, and both give null for what they do not know.
 */
import { navigateScreen } from '@/kernel/nav/go-screen';
import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';

/**
 * One list serves both the type and the check at run time, so a new category needs to be added
 * just here.
 */
export const CREATE_CATEGORIES = [
  'visual',
  'music',
  'video',
  'manga',
  'notes',
  'coding',
  'assistant',
] as const;
export type CreateCategory = (typeof CREATE_CATEGORIES)[number];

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

/**
 * Spaces around the id are forgiven, but case is not: " music " is found and "Music" gives null.
 */
export function keepCreateCategoryId(text: string | null | undefined): CreateCategory | null {
  const id = text?.trim();
  return CREATE_CATEGORIES.find((category) => category === id) ?? null;
}

export function readCreateCategoryParam(value: RouteParam): CreateCategory | null {
  return keepCreateCategoryId(firstParam(value));
}

export function keepCreateModeId(text: string | null | undefined): CreateMode | null {
  const id = text?.trim();
  return CREATE_MODES.find((mode) => mode === id) ?? null;
}

export function readCreateModeParam(value: RouteParam): CreateMode | null {
  return keepCreateModeId(firstParam(value));
}

export function keepCreateJobId(text: string | null | undefined): string | null {
  // Null turns into an empty text, which the pattern refuses because it asks for 1 to 128
  // characters.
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

/** A prompt that the composer could not hold is left out whole, and its note with it. */
export function openCreateStudio(
  category: CreateCategory,
  promptText = '',
  noteText = '',
  mode?: CreateMode | null,
): void {
  const prompt = promptText.trim();
  const note = noteText.trim();
  // Measured after trimming: 2000 characters are kept, 2001 are dropped.
  const isHeld = prompt !== '' && prompt.length <= LONGEST_PROMPT;
  // Delivered before the navigation, so that the intent is there when the screen mounts. Fields
  // without a value are left out, not set to undefined.
  intents.deliver({
    category,
    ...(isHeld && { prompt }),
    ...(isHeld && note && { note }),
    ...(mode && { mode }),
  });
  navigateScreen(`/create?category=${category}${mode ? `&tab=${mode}` : ''}`);
}

export function openCreateStudioJob(jobId: string): void {
  const id = keepCreateJobId(jobId);
  // An id that fails the check opens the plain screen, not a history without its job.
  navigateScreen(id ? `/create?tab=history&job=${encodeURIComponent(id)}` : '/create');
}

/** The listener also gets what was asked for shortly before the screen mounted. */
export function subscribeCreateCategory(listener: (intent: CreateIntent) => void): () => void {
  return intents.subscribe(listener);
}
