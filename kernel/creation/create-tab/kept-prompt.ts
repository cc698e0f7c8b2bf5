import { cutText } from '@/kernel/i18n/cut-text';
import { createKeptLane, type KeptLane } from '@/kernel/nav/kept-lane';
import { isRecord } from '@/kernel/net/values';
import { type CreateCategory, keepCreateCategoryId } from '@/kernel/surfaces/links/create-category';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** The most that a job or a draft takes. */
export const LONGEST_PROMPT = 8000;

const QUIET_MS = 400;

/** What stood in the composer last, and what it was to become: neither moves into an account without the other. */
export interface KeptPrompt {
  text: string;
  /** Null until there was a text or a choice. */
  category: CreateCategory | null;
}

const record = createKeptRecord<KeptPrompt>({
  prefix: 'orvanta.create.prompt',
  empty: { text: '', category: null },
  parse: readKept,
  // The guest's stands in the field of whoever has just signed in. A mere choice gives way to a text.
  merge: (account, guest) => (guest.text || (guest.category && !account.text) ? guest : account),
  echo: false,
});

/** Where earlier releases kept the category. */
const formerCategory = createKeptLane('orvanta.create.lane', keepCreateCategoryId);

export async function loadKeptPrompt(): Promise<KeptPrompt> {
  const { text, category } = await record.load();
  return { text, category: category ?? (await formerCategory.load()) };
}

export const keptCreateCategory: KeptLane<CreateCategory> = {
  load: async () => (await loadKeptPrompt()).category,
  keep(value) {
    const category = keepCreateCategoryId(value);
    if (category) void record.change(({ text }) => ({ text, category }), { tellUser: false });
  },
};

/** Writes what waits to be written. */
let writeNow: (() => void) | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;

/** `shown` is the category that it was written under, which nobody may have chosen. */
export function keepPromptNow(text: string, shown: CreateCategory): void {
  clearTimeout(timer);
  writeNow = null;
  const prompt = asKept(text);
  void record.change(({ category }) => ({ text: prompt, category: category ?? shown }), {
    tellUser: prompt !== '',
  });
}

/** The same after a moment without another change. */
export function keepPromptSoon(text: string, shown: CreateCategory): void {
  clearTimeout(timer);
  writeNow = inThisWorkspace(() => keepPromptNow(text, shown));
  timer = setTimeout(flushKeptPrompt, QUIET_MS);
}

/** Saves at once what `keepPromptSoon` still holds back: the user is leaving the app or the screen. */
export function flushKeptPrompt(): void {
  const write = writeNow;
  writeNow = null;
  write?.();
}

/** Earlier releases kept the text alone. */
function readKept(stored: unknown): KeptPrompt | null {
  if (typeof stored === 'string') return { text: asKept(stored), category: null };
  if (!isRecord(stored)) return null;
  const { text, category } = stored;
  return {
    text: typeof text === 'string' ? asKept(text) : '',
    category: typeof category === 'string' ? keepCreateCategoryId(category) : null,
  };
}

function asKept(text: string): string {
  return cutText(text.trim(), LONGEST_PROMPT);
}
