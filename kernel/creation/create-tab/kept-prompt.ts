import { splitCompoundPrompt } from '@/kernel/creation/split/split-prompt';
import { cutText } from '@/kernel/i18n/cut-text';
import { createKeptLane, type KeptLane } from '@/kernel/nav/kept-lane';
import { isRecord } from '@/kernel/net/values';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createOnce } from '@/kernel/signals/single-flight';
import { type CreateCategory, keepCreateCategoryId } from '@/kernel/surfaces/links/create-category';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { waitingBeside } from '@/kernel/workspace/draft-rule';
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

interface StoredPrompt extends KeptPrompt {
  /** What has given way to the text in the composer, or to one before it. */
  waiting: readonly KeptPrompt[];
}

const record = createKeptRecord<StoredPrompt>({
  prefix: 'orvanta.create.prompt',
  empty: { text: '', category: null, waiting: [] },
  parse: readStored,
  merge: joinPrompts,
  echo: false,
});

/** Where earlier releases kept the category. */
const formerCategory = createKeptLane('orvanta.create.lane', keepCreateCategoryId);

/** What this tab has read or written last. Another text there comes from another tab. */
let own = '';

export async function loadKeptPrompt(): Promise<KeptPrompt> {
  const { text, category } = await record.load();
  own = text;
  return { text, category: category ?? (await formerCategory.load()) };
}

/** Behind what stands in the field. */
export async function keepWaitingPrompt(text: string, shown: CreateCategory): Promise<void> {
  flushKeptPrompt();
  const [standing, one] = [record.get(), { text: asKept(text), category: shown }];
  const category = standing?.text === one.text ? (standing.category ?? shown) : shown;
  await record.change(
    (kept) => ({
      ...kept,
      text: kept.text === one.text ? '' : kept.text,
      waiting: [{ ...one, category }, ...kept.waiting.filter((other) => other.text !== one.text)],
    }),
    { tellUser: false, bucket: workspaceCacheBucket() },
  );
}

/** What the composer shows when it opens and is empty. It waits until it is kept as the composer's own text. */
export function nextWaitingPrompt(): KeptPrompt | null {
  const kept = record.get();
  return (!kept?.text && kept?.waiting[0]) || null;
}

export const keptCreateCategory: KeptLane<CreateCategory> = {
  async load() {
    const { category } = await loadKeptPrompt();
    return nextWaitingPrompt()?.category ?? category;
  },
  keep(value) {
    const category = keepCreateCategoryId(value);
    if (category) void record.change((kept) => ({ ...kept, category }), { tellUser: false });
  },
};

/** Writes what waits to be written. */
let writeNow: (() => void) | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * `shown` is the category that it was written under, which nobody may have chosen. The text is kept for whoever wrote it,
 * though their sign-in may expire in this very moment.
 */
export function keepPromptNow(
  text: string,
  shown: CreateCategory,
  bucket = workspaceCacheBucket(),
): void {
  clearTimeout(timer);
  writeNow = null;
  const [prompt, before] = [asKept(text), own];
  own = prompt;
  void record.change(
    ({ text: standing, category, waiting }) => {
      const isTheirs = ![before, prompt, ''].includes(standing);
      const others = isTheirs ? [{ text: standing, category }, ...waiting] : waiting;
      return {
        text: prompt,
        category: category ?? shown,
        waiting: others.filter((one) => one.text !== prompt),
      };
    },
    { tellUser: prompt !== '', bucket },
  );
}

/** What a text still asks for once one of its works has been taken on: each of the others on lines of its own. */
export function withoutWork(text: string, words: string): string {
  const parts = splitCompoundPrompt(text);
  if (parts.includes(words)) return parts.filter((part) => part !== words).join('\n');
  // Without the first of them, what is left may read as fewer works.
  return `\n${text}\n`.split(`\n${words}\n`).join('\n').trim();
}

/** One of the works that a text asks for has been taken on. What is left of the text is all that still waits. */
export async function leaveOutOfPrompt(words: string, bucket?: WorkspaceBucket): Promise<void> {
  flushKeptPrompt();
  const leave = (text: string) => withoutWork(text, words);
  own = leave(own);
  await record.change(
    (kept) => {
      const texts = [kept, ...kept.waiting].map(({ text }) => text);
      if (texts.every((text) => leave(text) === text)) return null;
      const waiting = kept.waiting.map((one) => ({ ...one, text: leave(one.text) }));
      return {
        ...kept,
        text: leave(kept.text),
        waiting: waiting.filter(({ text }) => text !== ''),
      };
    },
    { tellUser: false, ...(bucket && { bucket }) },
  );
}

/** The same after a moment without another change. */
export function keepPromptSoon(text: string, shown: CreateCategory): void {
  follow();
  clearTimeout(timer);
  const bucket = workspaceCacheBucket();
  writeNow = () => {
    const isOurs = stillCurrentWorkspace(bucket) || sessionEndingFromExpiry();
    if (isOurs) keepPromptNow(text, shown, bucket);
  };
  timer = setTimeout(flushKeptPrompt, QUIET_MS);
}

/** Who is writing when the sign-in expires finds all of it after the next one. */
const follow = createOnce(() => subscribeAccountChange(() => flushKeptPrompt()));

/** Saves at once what `keepPromptSoon` still holds back: the user is leaving the app or the screen. */
export function flushKeptPrompt(): void {
  const write = writeNow;
  writeNow = null;
  write?.();
}

/** The guest's stands in the field of whoever has just signed in. A mere choice gives way to a text. */
function joinPrompts(account: StoredPrompt, guest: StoredPrompt): StoredPrompt {
  const shown = guest.text || (guest.category && !account.text) ? guest : account;
  const all = [account, guest, ...account.waiting, ...guest.waiting];
  const prompts = all.map(({ text, category }) => ({ text, category }));
  return { ...shown, waiting: waitingBeside([shown], prompts, ({ text }) => text) };
}

function readStored(stored: unknown): StoredPrompt | null {
  const prompt = readKept(stored);
  const waiting = isRecord(stored) && Array.isArray(stored.waiting) ? stored.waiting : [];
  return prompt && { ...prompt, waiting: waiting.flatMap((one) => readKept(one) ?? []) };
}

/** The text may stand there alone. */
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
